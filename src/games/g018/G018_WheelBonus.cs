/*
 * Runs the wheel of coins over the map in three phases. Intro walks the map to its point, Play
 * asks the server and turns the wheel to the segment it names, and Collect pays the win and clears
 * the wheel away. The result is fixed by the reply before the wheel turns, so the turning only
 * shows it. A returning player enters at Collect, which therefore has to set up the wheel itself.
 */
using System.Numerics;
using Music = Kavora.Games.G018.G018_SoundSystem.Music;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The wheel of coins on each ingot of the map, which stays open until they are collected.</summary>
public sealed class G018_WheelBonus(SlotStage stage, G018_GameManager hub) : PrairieWheel(stage, "wheel-bonus", hub)
{
    private const float SlideTime = .3f;
    private const float SpinsItselfAfter = 2;
    private const float ResultStays = 2;

    private static readonly Vector2 Below = new(0, -780);

    /// <summary>The wheel as the server has turned it. Whoever comes back to its board may find it without prizes.</summary>
    private Gs.Wheel Wheel => Hub.gameData.wheelGameList?.FirstOrDefault() ?? new();

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Hub.mapManager.WalkToPoint());
        Hub.collectBar.Restart();
        yield return AfterMap;
    }

    protected override IEnumerator<Wait> Play()
    {
        Hub.soundSystemCommon_Slot.Play(SoundSystemCommon_Slot.SlotCommonAudioSource.SE_Slot_PressButton);
        AskServer();
        yield return Reply();
        SetWheelInformation();
        // Placed 780 units down before it comes in, the wheel can then slide up into view.
        View.Node.Shift = Below;
        yield return Wait.For(ComeIn());
        yield return Slide(Vector2.Zero);
        Sounds.KeepPlaying(Music.G010_BGM_WheelBonus);
        yield return Wait.For(OfferSpin(SpinsItselfAfter));
        Sounds.Play(Sound.G007_LSE_WheelBonusSpin);
        yield return Wait.For(TurnTo(Wheel.HitGridIndex));
        Sounds.Stop(Sound.G007_LSE_WheelBonusSpin);
        Sounds.Play(Sound.G007_SE_WheelBonusStop);
        yield return ResultStays;
        Sounds.Stop(Music.G010_BGM_WheelBonus);
    }

    /// <summary>For a player who comes back, the wheel first comes in as it came to rest.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        // After Play the stage is still active and the wheel stands at its result, so only a
        // return needs this.
        if (!Stage.Active)
        {
            SetWheelInformation();
            yield return Wait.For(ComeIn(Wheel.HitGridIndex));
            ShowHit(true);
        }

        // The map is closed from the board's callback, before the collect request goes out and
        // while the wheel still covers it.
        yield return Wait.For(Hub.panelManager.ShowWheelBonusCollect(Hub.gameData.decCollectGameWin, Hub.mapManager.CloseBehindWheel));
        yield return Slide(Below);
        yield return Wait.For(GoOut());
        // The return path in Collect sets no shift, so one left at Below would bring the next
        // wheel in 780 units too low.
        View.Node.Shift = Vector2.Zero;
    }

    protected override void HandBack() => Hub.slotMainGame.TakeBack(Exit.ShowTotal);

    private Wait Slide(Vector2 to)
    {
        // The tween runs by itself; the returned wait of equal length lets the caller go on when
        // the slide ends.
        World.Tweens.Shift(View.Node, to, SlideTime).Eased(Ease.Linear);
        return SlideTime;
    }

    private void SetWheelInformation()
    {
        for (int segment = 0; segment < Segments; segment++)
        {
            Colours[segment] = Dress.ColourOf(segment);
            View.Words[segment].Text = GameTool.CheckNumberShow(ServerNumber.Decimal(PrizeOn(Wheel, segment).Coins?.Coin), 10, "", 0, true);
        }
    }
}
