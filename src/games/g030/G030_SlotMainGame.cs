/*
 * Steers the base game's round and hands over to the features. As a spin runs, the reel callbacks
 * pass focus and landing on to the win symbol system, which owns the pots and the suspense. When a
 * feature was won, LeadTo picks a timed sequence that sounds the alarm and then begins the classic
 * game or the free games. After a break, WaysBack chooses by game type where play resumes, and
 * there the features begin at a given phase instead of from their start.
 */
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G030;

/// <summary>The base game: the way into features and back, also after a break, and what depends on the bet.</summary>
public sealed partial class G030_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;

    public G030_GameManager g030gm;

    protected override G030_GameManager Hub => g030gm;

    /// <summary>
    /// The base game has two entries. One belongs to a collected classic game; the other holds only
    /// while CurrRound is above zero and the free games are on screen, and goes to Phase.Collect
    /// instead of Phase.Play.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameBase, CollectG030Classic, null, ResumeClassic),
        new(GameBase, null, null, () => Hub.Playing.Begin(Phase.Collect), When: () => FreeCount.CurrRound > 0 && Hub.Playing.IsOnScreen),
        new(GameFree, null, null, ResumeFreeSets),
        new(GameMega, null, null, ResumeFreeSets),
        new(GameSuperfree, null, null, ResumeFreeSets),
        new(GameClassic, null, null, ResumeClassic),
    ];

    private G030_SoundSystem Sounds => Hub.soundSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        Hub.winSymbolAniSystem.Pots.ReelFaceExtraInfoCheck(face, symbol, iFaceNum);

    /// <summary>The little machines of the last round stay until the reels turn.</summary>
    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        // Needs a round on record, and is passed over while the machine is recovering.
        if (!Hub.bIsRecover && Hub.gameData.Records.Count > 0)
        {
            Hub.classicGame.SetClassicReelRecover();
        }
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        // Clears what the last spin left, pots and little machines alike, before new faces land.
        Hub.winSymbolAniSystem.Pots.Reset();
        Hub.classicGame.CloseClassic();
    }

    /// <summary>
    /// Lights the given reel and answers with the one after it: focus on reel 2 returns 3.
    /// </summary>
    protected override int FocusBegins(int reel)
    {
        Hub.winSymbolAniSystem.Focus(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel) => Hub.winSymbolAniSystem.Land(reel);

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameClassic => LeaveForClassic(),
        GameFree or GameMega or GameSuperfree => LeaveForFree(),
        _ => base.LeadTo(feature),
    };

    private IEnumerator<Wait> LeaveForClassic()
    {
        yield return Wait.For(Alarm(after: .5f));
        Hub.classicGame.Begin();
    }

    private IEnumerator<Wait> LeaveForFree()
    {
        // A step can't be skipped: the alarm ends first, then the symbols darken and the pots are
        // taken in, and 1.8 seconds pass before the free games cover the reels.
        yield return Wait.For(Alarm(after: 1));
        WinSymbols.Darken();
        Hub.collectManager.TakeIn(Hub.winSymbolAniSystem.Pots);
        yield return 1.8f;
        Hub.Playing.Begin();
    }

    /// <summary>
    /// The pause comes first, so the wins stay in view for that long before they are cleared and
    /// the music fades.
    /// </summary>
    private IEnumerator<Wait> Alarm(float after)
    {
        yield return after;
        ClearWins();
        Sounds.FadeOut(Music!);
        SoundAlarm();
    }

    private void ResumeClassic() => Hub.classicGame.Begin(Phase.Play);

    /// <summary>
    /// Serves free, mega and super free games alike, as Hub.Playing supplies the one to resume.
    /// </summary>
    private void ResumeFreeSets() => Hub.Playing.Begin(Phase.Play);
}
