using System.Numerics;

namespace Kavora.Client;

/// <summary>The coins of a top bar: the place that flying coins go to. They stand above everything as long as some are flying.</summary>
public partial class PlayerCoinNumText(Node node) : Component(node)
{
    private static readonly Vector2 TopMiddle = new(.5f, 1);

    private readonly Vector2 _targetPositionLandscape = new(-297.4f, -36.5f);
    private readonly Vector2 _targetPositionPortrait = new(-198.9f, -28);
    private readonly Vector3 _targetScaleLandscape = Vector3.One;
    private readonly Vector3 _targetScalePortrait = new(.68f, .68f, 1);

    /// <summary>Where the coins stand for each flight, the newest last.</summary>
    private readonly List<PlayerCoinNumTextInfo> _infoList = [];

    [Scene] public Node coinIconTransform = null!;

    private PlayerCoinNumTextInfo? _defaultInfo;
    private Vector2 _anchor;
    private int _place;
    private Node? _mainCanvas;

    /// <summary>A coin has arrived; the argument tells whether it was the last one of its flight.</summary>
    public event Action<bool>? CoinLanded;

    public Node canvas => Node;

    public Node rectTransform => Node;

    public Node CoinIconTransform => coinIconTransform;

    public bool IsCoinFly => _infoList.Count > 0;

    private PlayerCoinNumTextInfo Default => _defaultInfo ??= Here("", 0);

    /// <summary>Lifts the coins. A bar that is not made for the screen's present form lends them to the main canvas.</summary>
    public PlayerCoinNumTextInfo CoinFlyStart(string targetSortingLayerName, int targetSortingLayer)
    {
        var info = Default with { SortingLayerName = targetSortingLayerName, SortingOrder = targetSortingLayer };
        if (RunningGame.IsGaming && _mainCanvas.Exists() && RunningGame.Orientation != 0 != World.Screen.Upright)
        {
            info = World.Screen.Upright
                ? info with { Parent = _mainCanvas, AnchorPosition = _targetPositionPortrait, LocalScale = _targetScalePortrait }
                : info with { Parent = _mainCanvas, AnchorPosition = _targetPositionLandscape, LocalScale = _targetScaleLandscape };
        }

        return Push(info);
    }

    public PlayerCoinNumTextInfo CoinFlyStartWithoutAdjustCanvas()
    {
        _infoList.Add(Default);
        return Default;
    }

    public void CoinFlyEnd(PlayerCoinNumTextInfo info)
    {
        _infoList.Remove(info);
        UpdateUI(_infoList.Count > 0 ? _infoList[^1] : Default);
    }

    internal void TellLanding(bool isLast) => CoinLanded?.Invoke(isLast);

    protected override void OnCreated()
    {
        _anchor = Node.AnchorMin;
        _place = Node.SiblingIndex;
        _defaultInfo = Here("", 0);
        _mainCanvas = GameTool.FindMainCanvas();
    }

    /// <summary>The bar has laid itself out anew.</summary>
    protected override void OnResized()
    {
        if (_defaultInfo is { } before && Node.Parent.Is(before.Parent))
        {
            _defaultInfo = Here("", 0);
        }
    }

    private PlayerCoinNumTextInfo Here(string layer, int order) => new(Node.Parent, Node.Position, new Vector3(Node.Scale, 1), layer, order);

    private PlayerCoinNumTextInfo Push(PlayerCoinNumTextInfo info)
    {
        _infoList.Add(info);
        UpdateUI(info);
        return info;
    }

    private void UpdateUI(PlayerCoinNumTextInfo info)
    {
        bool isLifted = info.SortingLayerName.Length > 0;
        Node.Layer = isLifted ? SortingLayer.Of(info.SortingLayerName) : null;
        Node.Order = isLifted ? info.SortingOrder : null;
        if (Node.Parent.Is(info.Parent) || !info.Parent.Exists())
        {
            return;
        }

        Node.MoveTo(info.Parent);
        bool isHome = info.Parent.Is(Default.Parent);
        Node.AnchorMin = Node.AnchorMax = isHome ? _anchor : TopMiddle;
        Node.Position = info.AnchorPosition;
        Node.Scale = new Vector2(info.LocalScale.X, info.LocalScale.Y);
        if (isHome)
        {
            Node.SiblingIndex = _place;
        }
    }
}
