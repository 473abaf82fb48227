using Music = Kavora.Games.G018.G018_SoundSystem.Music;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>The wheel of coins on each ingot of the map.</summary>
public sealed class G018_WheelBonus(Node screen) : PrairieWheel(screen, "wheel-bonus")
{
    private const float SpinsItselfAfter = 2;
    private const float ResultStays = 2;

    private static Gs.Wheel Wheel => Hub.gameData.wheelGameList![0];

    public IEnumerator<Wait> Play()
    {
        AskServer();
        yield return Reply();
        SetWheelInfomation();
        yield return ComeIn();
        Sounds.Keep(Music.G010_BGM_WheelBonus);
        yield return Wait.For(OfferSpin(SpinsItselfAfter));
        Sounds.Play(Sound.G007_LSE_WheelBonusSpin);
        yield return Wait.For(TurnTo(Wheel.HitGridIndex));
        Sounds.Stop(Sound.G007_LSE_WheelBonusSpin);
        Sounds.Play(Sound.G007_SE_WheelBonusStop);
        yield return Seconds(ResultStays);
        Sounds.Stop(Music.G010_BGM_WheelBonus);
        yield return Wait.For(Collect());
    }

    /// <summary>The wheel stands as it came to rest before the player was cut off.</summary>
    public IEnumerator<Wait> ShowCollectRecover()
    {
        SetWheelInfomation();
        yield return ComeIn(Wheel.HitGridIndex);
        yield return Wait.For(Collect());
    }

    private void SetWheelInfomation()
    {
        for (int segment = 0; segment < Segments; segment++)
        {
            View.Words[segment].Text = GameTool.CheckNumberShow(ServerNumber.Decimal(PrizeOn(Wheel, segment).Coins.Coin), 10, "", 0, true);
        }
    }

    private IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Hub.panelManager.ShowWheelBonusCollect(Hub.gameData.decCollectGameWin));
        yield return GoOut();
        Hub.slotMainGame.ShowTotalWin();
    }
}
