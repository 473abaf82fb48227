using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G042.G042_GameData;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G042;

/// <summary>The base game: spins with suspense and forecast, honey for the meter, the way into the features and back.</summary>
public sealed partial class G042_SlotMainGame : FeatureMainGame
{
    public const int VisibleRows = 3;
    private const int ForecastsInTen = 3;

    public G042_GameManager g042gm;

    /// <summary>Chance has said whether this spin shows the forecast.</summary>
    public bool bIsCheckForecast;

    protected override G042_GameManager Hub => g042gm;

    protected override AudioSourceCtrl Music => Hub.bInVoltaris ? Sounds.Entry(G042_SoundSystem.Music.G042_BGM_HoneycombRespin) : base.Music!;

    protected override WayBack[] WaysBack =>
    [
        new(GameWheel, null, null, Hub.wheelGame.WheelRecover),
        new(GameRepeat, null, null, Hub.repeatGame.RepeatRecover),
        new(GameSuperfree, null, null, ResumeSuperFree),
        new(GameFree, CollectG042WheelGame, null, Hub.wheelGame.WheelRecover),
        new(GameVoltaris, CollectG042WheelGame, null, Hub.wheelGame.WheelRecover),
        new(null, CollectNone, null, ResumeSuperFree, () =>
            FreeCount is { CurrRound: > 0, CurrGame: GameSuperfree } && Data.currentGameType is GameBase or GameSuperfree),
        new(GameFree, null, null, ResumeFreeGame),
        new(GameVoltaris, null, null, Hub.voltaris.VoltarisRecover),
        new(GameBase, CollectNone, null, ResumeFreeGame, () => FreeCount is { CurrRound: > 0, CurrGame: GameFree }),
        new(GameBase, null, GameWheel, Hub.wheelGame.WheelRecover),
        new(GameBase, null, GameRepeat, Hub.repeatGame.RepeatRecover),
    ];

    private G042_SoundSystem Sounds => Hub.soundSystem;

    private G042_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    /// <summary>The tune may have been gone for a whole feature; a spin has it back at once, but lets it rise from a rest.</summary>
    public override void WaitSpinCB()
    {
        if (!Sounds.Entry(G042_SoundSystem.Music.G042_BGM_Main).IsFading)
        {
            Sounds.FadeTo(G042_SoundSystem.Music.G042_BGM_Main, 1, 0);
        }

        base.WaitSpinCB();
    }

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        Wins.StopForecast();
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => face.m_txtShowString!.Text = WordOn(symbol.Id);

    /// <summary>A feature gives the reels back, with the screen that had won it.</summary>
    public void TakeReelsBack()
    {
        SetBaseReelCB();
        ShowSavedRound();
    }

    internal static string WordOn(int symbol) => symbol switch
    {
        Honey => Wording.Of("g042_honey"),
        Wild => SymbolWords.Wild,
        DoubleWild => SymbolWords.DoubleWild,
        _ => "",
    };

    /// <summary>Super free games can have more reels.</summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != GameSuperfree;

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        if (Data.currentGameType == GameWheel)
        {
            // The wheel is turned before the free games.
            Hub.gameData.CountAnew(FreeCount);
        }
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        bIsCheckForecast = false;
    }

    protected override bool KeepsTurning()
    {
        if (!bIsCheckForecast && Data.nextGameType is GameFree or GameVoltaris && World.Random.Range(0, 10) < ForecastsInTen)
        {
            Wins.ShowForecast();
        }

        bIsCheckForecast = true;
        return Wins.HasForecast;
    }

    protected override int FocusBegins(int reel) => Wins.ShowFocus(reel);

    protected override void ReelWaitStopCB(int reel)
    {
        if (!Wins.SpecialStopReelAni(reel))
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameFree => Announce(Hub.freeGame, Queen),
        GameVoltaris => Announce(Hub.voltaris, Honey),
        GameSuperfree => Announce(Hub.superFreeGame, null),
        GameWheel => Announce(Hub.wheelGame.Steps, null),
        _ => base.LeadTo(feature),
    };

    private void ResumeFreeGame() => Hub.freeGame.Begin(PhaseOf(GameFree));

    private void ResumeSuperFree() => Hub.superFreeGame.Begin(PhaseOf(GameSuperfree));

    /// <summary>After the last game the board with the total comes at once.</summary>
    private Phase PhaseOf(Gs.EnumGameType games) => Data.nextGameType == games ? Phase.Play : Phase.Collect;

    /// <summary>The symbols that have won a feature show themselves.</summary>
    private IEnumerator<Wait> Announce(ISpecialGameInterface feature, int? symbol)
    {
        SetButton(SpinBtnState.Disable);
        yield return 1;
        Wins.WinSymbolInit();
        Sounds.FadeOut(Music);
        SoundAlarm();
        if (symbol is { } winner)
        {
            Wins.ShowAppearAni(winner);
        }

        yield return 2.2f;
        HandOver(feature);
    }
}
