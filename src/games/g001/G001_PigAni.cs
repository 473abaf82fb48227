using System.Numerics;

namespace Kavora.Games.G001;

/// <summary>A pig that bursts into its shards, and what it gives: its coins, and further free games.</summary>
public sealed class G001_PigAni : BreakingSymbol
{
    /// <summary>The shards stay until the badge closes, and are bright over darkened reels.</summary>
    private static readonly Clip Shatter = new(
        "shatter",
        1.5f,
        false,
        new Track("", Moves.Alpha, (0, 0), (.95f, 0), (1.05f, 1)),
        new Track("", Moves.Scale, (.95f, 1.5f), (1.25f, .92f, Ease.In), (1.4f, 1)));

    private readonly G001_SpriteStore _store;
    private readonly AnimatorCtrl _shards;

    public G001_PigAni(Node node, G001_SpriteStore store)
        : base(node)
    {
        var broken = store.spPiggyBroken;
        var shards = new Node(node, "shards") { SizeDelta = new Vector2(broken.Width, broken.Height), SiblingIndex = 0, Active = false };
        _ = new Image(shards, broken);
        (_store, _shards) = (store, new AnimatorCtrl(shards) { animator = new Animator(shards, new ClipSet("shards", Shatter)) });
    }

    public override void Init()
    {
        base.Init();
        _shards.Hide();
    }

    public void ShowPigAni(decimal coins, int extraGames)
    {
        Break(_store.pigSymbolSkeletonData, _store.pigSymbolAnimatorController, coins, extraGames, opensAfter: 1.1f);
        _shards.ShowAndPlay_TS(Shatter.Name);
    }
}
