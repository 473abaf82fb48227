using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G009.G009_SoundSystem.Sound;

namespace Kavora.Games.G009;

/// <summary>The spins of base game and free games, the ways into the features, and the way back in.</summary>
public sealed partial class G009_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    private const int Lion = (int)G009_SymbolEnum.LION;

    public G009_GameManager g009gm;

    protected override G009_GameManager Hub => g009gm;

    /// <summary>In free games the buttons are silent, except for a player who has come back to them.</summary>
    protected override bool IsStopPressHeard => !Hub.bInFreeGame || Hub.freeGame.HasReturned;

    protected override FreeGame FreeGames => Hub.freeGame;

    /// <summary>A respin that is taken up again begins with an empty bar.</summary>
    protected override decimal WonSoFar => Data.nextGameType == GameVoltaris ? 0 : base.WonSoFar;

    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, ResumeRespin),
        FreeGamesUnderWay,
        new(null, CollectLanterroVoltaris, GameVoltaris, ResumeRespin),
        new(GameWheel, null, null, () => Run(ResumeDance())),
        new(GameBase, null, GameFree, ResumeFree),
    ];

    private G009_SoundSystem Sounds => Hub.soundSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.Ingots.Write(face, symbol);

    protected override void ReelWaitStopCB(int reel)
    {
        var (first, last) = HeardWith(reel);
        var landed = WinSymbols.Cells.Where(cell => cell.Reel >= first && cell.Reel <= last).Select(cell => WinSymbols.SymbolAt(cell.Reel, cell.Row)).ToList();
        bool hasIngot = Data.currentGameType != GameFree && landed.Exists(Hub.Ingots.IsCoin);
        if (landed.Contains(Lion))
        {
            Sounds.Play(Sound.G009_SE_ScatterStop);
        }
        else if (!hasIngot)
        {
            Hub.LandingSound.Plain();
        }

        if (hasIngot)
        {
            Sounds.Play(Sound.G009_SE_FeatureC2);
        }
    }

    protected override void ReelStopOverCB(int reel) => WinSymbols.Land(reel, symbol => symbol == Lion || Hub.Ingots.IsCoin(symbol));

    /// <summary>Only a free spin leaves the screen of the free games on the reels, whatever record the server still holds.</summary>
    protected override void ShowSavedRound()
    {
        if (Data.currentGameType == GameFree)
        {
            base.ShowSavedRound();
        }
        else
        {
            Reels.SetFaces(Data.bgScreenTable);
        }
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameWheel => LeaveForDance(),
        GameVoltaris => LeaveForRespin(),
        _ => base.LeadTo(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        // The dance has led here.
        if (Data.currentGameType == GameWheel)
        {
            yield break;
        }

        ClearWins();
        yield return MusicFades();
        SoundAlarm();
        yield return 2;
    }

    /// <summary>The lions shake while the wins go on and the total is counted once more. A great win that the bar has already is not celebrated again.</summary>
    private IEnumerator<Wait> LeaveForDance()
    {
        foreach (var (reel, row) in WinSymbols.CellsOf(Lion).FindAll(cell => !WinSymbols.IsLit(cell.Reel, cell.Row)))
        {
            WinSymbols.Figures.PlayOnce(reel, row, SymbolMotions.Win);
        }

        if (Data.decTotalWinNum > 0 && !(IsBigWin && Data.decTotalWinNum == Bar.GetBotBarCurrentMoney()))
        {
            ShowWin(Data.decTotalWinNum, adds: false);
        }

        yield return .5f;
        yield return WinIsShown();
        yield return Wait.For(CallDance());
    }

    private IEnumerator<Wait> ResumeDance()
    {
        yield return .5f;
        yield return Wait.For(CallDance());
    }

    private IEnumerator<Wait> CallDance()
    {
        SetButton(SpinBtnState.Disable);
        Cues.Music!.Stop();
        SoundAlarm();
        yield return 2;
        Hub.specialGame.Begin();
    }

    /// <summary>Ingots live on, and the wins stay until the board of the respin.</summary>
    private IEnumerator<Wait> LeaveForRespin()
    {
        SetButton(SpinBtnState.Disable);
        Hub.FreezeJackpots();
        if (Data.decTotalWinNum > 0)
        {
            Bar.SetWinImmediately(Data.decTotalWinNum);
        }

        yield return .5f;
        SoundAlarm();
        yield return .5f;
        Hub.voltaris.Begin();
    }

    private void ResumeRespin() => Hub.voltaris.Begin(Phase.Play);
}
