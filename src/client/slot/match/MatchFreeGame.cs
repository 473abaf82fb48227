namespace Kavora.Client;

/// <summary>What lies round free and super free games: their look, the board of more games, the total and the way back.</summary>
public abstract class MatchFreeGame : FreeGame
{
    private readonly string _figure;

    protected MatchFreeGame(SlotStage stage, MatchMainGame game, FeatureBoards boards, string figure)
        : base(new Node(stage.Screen, "free-game"), boards, figure) => (Game, _figure) = (game, figure);

    public override AudioSourceCtrl Music => Game.cues.FreeMusic;

    /// <summary>Free games do not stop the base game's music: it is lowered at most, until theirs begins.</summary>
    public override bool StopsMusic => false;

    protected override MatchMainGame Game { get; }

    protected override float PauseAfterReturn => 0;

    protected override string Title => IsSuper ? "match_super_free_games" : "slot_free_games";

    protected override FreeBoardStyles BoardStyles => FreeBoardStyles.Of(_figure, IntroSound, Game.cues.FreeResult)
        .As(IsSuper ? BoardDress.Super : BoardDress.Free, Title);

    /// <summary>What is heard with the start board, in machines whose free games begin with one.</summary>
    protected virtual AudioSourceCtrl? IntroSound => null;

    /// <summary>Adds wilds while the reels of the first spin turn; they land only when this is over.</summary>
    public virtual IEnumerator<Wait> AddWilds()
    {
        yield break;
    }

    public override void ReturnToStage()
    {
        base.ReturnToStage();
        Hub.MainReels.SetFaces(FreeCount.ReelScreenTable);
    }

    /// <summary>Shows no board: games that were chosen need none.</summary>
    protected override IEnumerator<Wait> ShowFreeStart() => GameWait.Nothing();

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();
}
