using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G042.G042_GameData;

namespace Kavora.Games.G042;

/// <summary>The base game: spins with suspense and forecast, honey for the meter, the way into the features and back.</summary>
public sealed partial class G042_SlotMainGame : RoundMainGame
{
    public const int VisibleRows = 3;
    private const int ForecastsInTen = 3;

    public G042_GameManager g042gm;

    /// <summary>Chance has said whether this spin shows the forecast.</summary>
    public bool bIsCheckForecast;

    protected override AudioSourceCtrl Music => Sounds.Entry(
        g042gm.bInFreeGame ? G042_SoundSystem.Music.G042_BGM_FreeGames
        : g042gm.bInSuperFreeGame ? G042_SoundSystem.Music.G042_BGM_SuperFreeGames
        : g042gm.bInVoltaris ? G042_SoundSystem.Music.G042_BGM_HoneycombRespin
        : G042_SoundSystem.Music.G042_BGM_Main);

    private G042_SoundSystem Sounds => g042gm.soundSystem;

    private G042_WinSymbolSystem Wins => g042gm.winSymbolAniSystem;

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        Wins.StopForecast();
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => face.m_txtShowString!.Text = WordOn(symbol.Id);

    public override void SetReelFace(bool bFree) => Reels.SetFaces(bFree ? Data.currentScreenTable : Data.bgScreenTable);

    /// <summary>A feature gives reels and bar back, with the screen that had won it.</summary>
    public void TakeBack()
    {
        SetBaseReelCB();
        SetBarBtnCB();
        SetReelFace(false);
    }

    internal static string WordOn(int symbol) => symbol switch
    {
        Honey => "HONEY",
        Wild => "WILD",
        DoubleWild => "WILD x2",
        _ => "",
    };

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        g042gm.gameData.extraInfo = round.G042ExtraInfo ?? new();
    }

    /// <summary>Super free games can have more reels.</summary>
    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != Gs.EnumGameType.GameSuperfree;

    protected override void Open()
    {
        if (Interrupted() is not { } recover)
        {
            StartFresh();
            return;
        }

        SetRecover();
        SetReelFace(false);
        ShowTotal();
        Bar.SetBtnState(SpinBtnState.Disable);
        recover();
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        bIsCheckForecast = false;
    }

    protected override bool HoldsReels()
    {
        if (!bIsCheckForecast && Data.nextGameType is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameVoltaris && World.Random.Range(0, 10) < ForecastsInTen)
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

    /// <summary>No free games are won in free games.</summary>
    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield break;
    }

    protected override IEnumerator<Wait> StartFree() => Leave(Gs.EnumGameType.GameFree);

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameFree => Announce(g042gm.freeGame, Queen),
        Gs.EnumGameType.GameVoltaris => Announce(g042gm.voltaris, Honey),
        Gs.EnumGameType.GameSuperfree => Announce(g042gm.superFreeGame, null),
        Gs.EnumGameType.GameWheel => Announce(g042gm.wheelGame.Steps, null),
        _ => GoOnAnyway(feature),
    };

    /// <summary>The symbols that have won a feature show themselves.</summary>
    private IEnumerator<Wait> Announce(ISpecialGameInterface feature, int? symbol)
    {
        SetButton(SpinBtnState.Disable);
        yield return Seconds(1);
        Wins.WinSymbolInit();
        Sounds.FadeOut(Music);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.ShowAppearAni(symbol);
        yield return Seconds(2.2f);
        Wins.WinSymbolInit();
        HandOver(feature);
    }

    /// <summary>What takes the interrupted feature up again; what waits to be collected comes before what follows it.</summary>
    private Action? Interrupted() => (Data.collectGameType, Data.nextGameType, Rounds.CurrGame) switch
    {
        (Gs.EnumCollectGameType.CollectG042WheelGame, _, _) or (_, Gs.EnumGameType.GameWheel, _) => g042gm.wheelGame.WheelRecover,
        (Gs.EnumCollectGameType.CollectG042RespinRepeat, _, _) or (_, Gs.EnumGameType.GameRepeat, _) => g042gm.repeatGame.RepeatRecover,
        (_, _, Gs.EnumGameType.GameSuperfree) => g042gm.superFreeGame.Recover,
        (_, _, Gs.EnumGameType.GameFree) => g042gm.freeGame.Recover,
        (_, Gs.EnumGameType.GameVoltaris, _) => g042gm.voltaris.VoltarisRecover,
        _ => null,
    };
}
