using static Kavora.Client.SoundSystemCommon_Slot;
using Music = Kavora.Games.G025.G025_SoundSystem.Music;
using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>The wheel and the super wheel of the mine.</summary>
public sealed class G025_WheelGame(Node node, G025_SlotMainGame game, WheelPair wheels, FeatureBoards boards, SceneCover cover)
    : LightWheelGame(
        node,
        game.g025gm.Stage,
        wheels,
        boards,
        cover,
        BoardStyle.Start("mule", "slot_wheel", "slot_wheel_spin_won") with
        {
            Sound = game.g025gm.soundSystem.Entry(Sound.G025_LSE_WheelGameStart),
            LockedFor = 1,
        },
        BoardStyle.Jackpot("mule") with { Sound = game.g025gm.soundSystem.Entry(Sound.G025_G018_LSE_WheelBonusJP), Hold = .5f, HoldAfterCut = .5f })
{
    public const int SectorCount = 18;

    private readonly G025_SoundSystem _sounds = game.g025gm.soundSystem;

    protected override AudioSourceCtrl WheelMusic => _sounds.Entry(Music.G025_BGM_WheelGame);

    protected override AudioSourceCtrl TurnSound => _sounds.Entry(Sound.G025_G001_SE_WheelTurn);

    protected override AudioSourceCtrl WinSound => _sounds.Entry(Sound.G025_G004_SE_BigWheelWin);

    protected override float ResultStays => 1.5f;

    /// <summary>The sectors are the machine's own; a reply only tells which one was hit.</summary>
    protected override IEnumerable<WheelSector> Sectors
    {
        get
        {
            var (facts, wheel) = (World.Art.Facts(Stage.Theme.Game), bIsSuper ? "superWheel" : "wheel");
            return Enumerable.Range(0, SectorCount).Select(place => WheelSector.Games((int?)Number(place, "jackpot"), Number(place, "games") ?? 0));

            decimal? Number(int place, string name) => facts.Numbers(FormattableString.Invariant($"{wheel}.{place}.{name}")) is [var number] ? number : null;
        }
    }

    protected override IEnumerator<Wait> LeadIn()
    {
        _sounds.Play(Sound.G025_SE_CutScence_OhHoo);
        yield break;
    }

    protected override IEnumerator<Wait> WindUp()
    {
        Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Link.SendStep();
        yield break;
    }

    /// <summary>The super wheel pays by the average bet, so the jackpot bars stand for that until the round ends.</summary>
    protected override void ShowWheel()
    {
        base.ShowWheel();
        if (bIsSuper && ServerNumber.Decimal(game.g025gm.gameData.extraInfo.MapGameAvgbet) is > 0 and var average)
        {
            Hub.gameJpManager!.SetCurrentBet(average);
        }
    }
}
