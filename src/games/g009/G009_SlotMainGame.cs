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

    private readonly ReelSuspense _suspense;

    protected override G009_GameManager Hub => g009gm;

    protected override bool IsStopHeard => !Hub.bInFreeGame;

    protected override FreeGame Free => Hub.freeGame;

    /// <summary>A respin that is taken up again begins with an empty bar.</summary>
    protected override decimal WonSoFar => Data.nextGameType == GameVoltaris ? 0 : base.WonSoFar;

    protected override ResumeRow[] Resumes =>
    [
        new(GameBase, null, GameVoltaris, ResumeRespin),
        new(GameWheel, CollectLanterroVoltaris, GameVoltaris, ResumeRespin),
        new(GameWheel, null, null, () => Run(LeaveForDance())),
        new(GameVoltaris, null, null, ResumeRespin),
    ];

    private G009_SoundSystem Sounds => Hub.soundSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.Ingots.Write(face, symbol);

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        var (first, last) = HeardWith(reel);
        var landed = Window.Cells.Where(cell => cell.Reel >= first && cell.Reel <= last).Select(cell => Window.SymbolAt(cell.Reel, cell.Row)).ToList();
        bool hasIngot = Data.currentGameType != GameFree && landed.Exists(Hub.Ingots.IsCoin);
        if (landed.Contains(Lion))
        {
            Sounds.Play(Sound.G009_SE_ScatterStop);
        }
        else if (!hasIngot)
        {
            Hub.Landing.Plain();
        }

        if (hasIngot)
        {
            Sounds.Play(Sound.G009_SE_FeatureC2);
        }
    }

    protected override void ReelStopOverCB(int reel) => Window.Land(reel, symbol => symbol == Lion || Hub.Ingots.IsCoin(symbol));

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

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        GameWheel => LeaveForDance(),
        GameVoltaris => LeaveForRespin(),
        _ => base.Leave(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        // The dance has shown what the ball held.
        if (Data.currentGameType == GameWheel)
        {
            yield break;
        }

        Cheer(symbol => symbol == Lion);
        yield return MusicFades();
        CallFeature();
        yield return 2;
    }

    private void Cheer(Func<int, bool> symbol)
    {
        ClearWins();
        Window.Cheer(symbol);
    }

    private IEnumerator<Wait> LeaveForDance()
    {
        Cheer(symbol => symbol == Lion);
        yield return .5f;
        Cues.Music!.Stop();
        CallFeature();
        yield return 2;
        Hub.specialGame.Begin();
    }

    private IEnumerator<Wait> LeaveForRespin()
    {
        Cheer(Hub.Ingots.IsCoin);
        Hub.FreezeJackpots();
        yield return .5f;
        CallFeature();
        yield return .5f;
        Hub.voltaris.Begin();
    }

    private void ResumeRespin() => Hub.voltaris.Begin(Phase.Play);
}
