using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;

namespace Kavora.Games.G010;

/// <summary>The base game and the spins of both kinds of free games; the way into features and back into an interrupted one.</summary>
public sealed partial class G010_SlotMainGame : RoadMainGame
{
    private const float fSfgWildNumShowTime = 1.1f;

    public G010_GameManager g010_GMgr;
    public G010_SlotFreeGame g010_SlotFree;

    private readonly ReelSuspense _suspense;

    protected override G010_GameManager Hub => g010_GMgr;

    protected override AudioSourceCtrl Music => Sounds.Entry(Hub.bInFreeGame ? BG.G010_BGM_FreeGames : BG.G010_BGM_Main);

    private G010_SoundSystem Sounds => Hub.soundSystem;

    private G010_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    /// <summary>A wolf of the super free games bears its odds.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        Hub.Labels.Write(face, symbol);
        if (symbol.Id == Wild && face.m_txtShowString is { Destroyed: false } text)
        {
            text.Text = SymbolInfo.Read(symbol.ExtraInfo).Text("WayOdds") is { Length: > 0 } odds ? odds + "x" : "WILD";
            text.Enabled = true;
        }
    }

    public override void WaitShowFreeStartCB() => g010_SlotFree.Run(g010_SlotFree.ShowFreeStart());

    public override void WaitFreeFinishCB() => g010_SlotFree.ShowFreeWin();

    public override void CollectedMoneyCB()
    {
        base.CollectedMoneyCB();
        PlayMusic();
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSelect);

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        Hub.gameData.Take(round.G010ExtraInfo);
    }

    protected override void Recover()
    {
        Hub.bInFreeGame = Rounds.CurrRound > 0;
        Hub.bInSuperFreeGame = Rounds.CurrGame == Gs.EnumGameType.GameSuperfree;
        SetReelFace(Hub.bInFreeGame);
        Action goOn = (Data.collectGameType, Data.nextGameType) switch
        {
            (Gs.EnumCollectGameType.CollectG010Wheel, _) => Hub.wheelBonus.ShowCollectRecover,
            (Gs.EnumCollectGameType.CollectG010Voltaris, _) or (_, Gs.EnumGameType.GameVoltaris or Gs.EnumGameType.GameSelect) => Hub.voltaris.VoltarisRecover,
            (_, Gs.EnumGameType.GameWheel) => Hub.wheelBonus.Begin,
            _ when !Hub.bInFreeGame => OpenFree,
            _ => Data.nextGameType == Rounds.CurrGame ? GoOnWithFree : g010_SlotFree.FreeCollectRecover,
        };
        goOn();
    }

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1 < Reels.Count ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        Wins.Land(reel);
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (Hub.bInSuperFreeGame)
        {
            Wins.Cheer(symbol => symbol == Wild);
            Sounds.Play(SE.G010_SE_WildMultiSwitch);
            yield return Seconds(fSfgWildNumShowTime);
        }

        yield return Wait.For(base.WaitShowResult());
    }

    /// <summary>Super free games are collected before whatever follows them.</summary>
    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        yield return Wait.For(Hub.bInSuperFreeGame && Data.nextGameType != Gs.EnumGameType.GameSuperfree ? GoOnBase() : base.CheckState());
    }

    protected override IEnumerator<Wait> StartFree()
    {
        ClearWins();
        yield return Seconds(1);
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.Cheer(symbol => symbol == Scatter);
        yield return Seconds(3);
        OpenFree();
    }

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        ClearWins();
        yield return Seconds(1);
        Wins.Cheer(symbol => symbol == Scatter);
        yield return Seconds(3);
        Sounds.FadeOut(Music, .1f);
        yield return Wait.For(g010_SlotFree.ShowFreeExtra());
        FoldExtraRounds();
        Bar.SetFreeGameTimes(Rounds.CurrRound, Rounds.MaxRound);
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        Gs.EnumGameType.GameVoltaris => LeaveForRespin(),
        Gs.EnumGameType.GameSuperfree => Hub.bInSuperFreeGame ? GoOnSuperFree() : LeaveForMap(OpenFree, 1.2f),
        Gs.EnumGameType.GameWheel => LeaveForMap(Hub.wheelBonus.Begin, 1.2f),
        _ => GoOnAnyway(feature),
    };

    private void OpenFree()
    {
        Hub.bInSuperFreeGame = Data.nextGameType == Gs.EnumGameType.GameSuperfree;
        TakeNextTapes();
        bPassWaitFreeStart = false;
        slotStateBase.m_slotState = SlotGameState.WaitShowFreeStart;
    }

    private void GoOnWithFree()
    {
        FoldExtraRounds();
        g010_SlotFree.FreeRecover();
        bPassWaitFreeStart = true;
    }

    private IEnumerator<Wait> GoOnSuperFree()
    {
        if (Rounds.ExtraRound > 0)
        {
            yield return Wait.For(AddFreeSpins());
        }

        GoOnToFreeSpin();
    }

    private IEnumerator<Wait> LeaveForRespin()
    {
        ClearWins();
        yield return Seconds(1.5f);
        Wins.Cheer(Hub.Labels.IsCoin);
        Hub.FreezeJackpots();
        Music.Stop();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(2);
        Hub.voltaris.Begin();
    }
}
