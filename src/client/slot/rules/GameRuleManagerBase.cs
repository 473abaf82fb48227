using System.Numerics;

namespace Kavora.Client;

/// <summary>A game's rule pages: opened by the top bar, turned by two buttons.</summary>
public abstract class GameRuleManagerBase : Component
{
    /// <summary>The whole panel, which moves up and down.</summary>
    [Scene] public Node rtGameRuleGroup = null!;

    /// <summary>Holds the pages that are not shown.</summary>
    [Scene] public Node rtTempParent = null!;

    /// <summary>Moves sideways while a page is turned.</summary>
    [Scene] public Node rtMoveGroup = null!;

    /// <summary>Holders of one page each: left of the panel, on it and right of it.</summary>
    [Scene] public Node rtLeft = null!;
    [Scene] public Node rtMid = null!;
    [Scene] public Node rtRight = null!;

    public List<Node> list_Page = [];

    /// <summary>The screen that the panel was laid out for, and how far things move there.</summary>
    public float fPreScreenWidth = 1280;
    public float fPreScreenHeight = 720;
    public float fMoveDistanceWidth = 1280;
    public float fMoveDistanceHeight = 720;

    public int iNowPage;
    public Vector2 v2_zero;

    /// <summary>How far things move on this screen.</summary>
    public float fUseDistanceWidth;
    public float fUseDistanceHeight;

    [Scene] public Image imgDarkBG = null!;

    /// <summary>Alpha of the backdrop behind the open panel.</summary>
    public float fDark = .5f;

    /// <summary>Gives the panel the world's clock: it halts the game, and must not stand still with that.</summary>
    protected GameRuleManagerBase(Node node)
        : base(node) => node.Clock = World.Clock;

    public abstract void Init();

    public abstract void Show();

    public abstract void Hide();

    public abstract void Btn_Left();

    public abstract void Btn_Right();
}
