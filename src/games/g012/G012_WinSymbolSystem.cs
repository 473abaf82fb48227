using System.Numerics;

namespace Kavora.Games.G012;

/// <summary>What happens on the visible cells: wins, landing symbols and the show of what has won a feature. A tall macaw moves as a whole.</summary>
public sealed class G012_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 1.2f;

    private readonly G012_GameManager _hub;
    private readonly ReelsView _view;
    private readonly SymbolFigure[] _tall;
    private readonly ClipSet _tallMotions;

    internal G012_WinSymbolSystem(Node node, ReelsView view, G012_GameManager hub)
        : base(node, view, hub, StepTime)
    {
        (_hub, _view) = (hub, view);
        var macaws = view.NewLayer("macaws");
        _ = new RectMask(macaws);
        _tall = [.. view.Reels.Select((_, reel) => new SymbolFigure(new Node(view.OnCell(macaws, reel, 1), "macaw")))];
        _tallMotions = SymbolMotions.Of(hub.reelMgr.m_vecReel[0].m_reelData.m_vecReelSprite_Long[0], "high");
    }

    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        foreach (int reel in (showWinFace?.Points ?? []).Where(IsTall).Select(point => point.X).Distinct())
        {
            PlayTall(reel);
        }
    }

    public void ShowSpecialAppearAni(int reelNo) => Land(reelNo, G012_SlotMainGame.IsSpecial);

    public void ScatterEnterShow() => Dance(showWinFace);

    public void TitanexEnterShow() => Dance(showWinFace);

    protected override bool IsAlive(Gs.SymbolPoint cell) => !IsTall(cell);

    protected override void HideAll()
    {
        base.HideAll();
        for (int reel = 0; reel < _tall.Length; reel++)
        {
            _tall[reel].Hide();
            TallFace(reel).m_spSymbol.Node.Visible = true;
        }
    }

    private ReelFace TallFace(int reel) => _hub.reelMgr.m_vecReel[reel].m_vecReelFace[_hub.reelMgr.m_vecReel[reel].longSymbolFaceNum];

    private bool IsTall(Gs.SymbolPoint point) =>
        FaceAt(point.X, point.Y).m_iReelFaceSymbol == G012_SlotMainGame.Macaw
        && ReferenceEquals(TallFace(point.X).m_spSymbol.Picture, _hub.reelMgr.m_vecReel[point.X].m_reelData.m_vecReelSprite_Long[0]);

    private void PlayTall(int reel)
    {
        int row = _hub.reelMgr.m_vecReel[reel].longSymbolFaceNum - G012_SlotMainGame.FirstVisibleFace;
        var sprite = TallFace(reel).m_spSymbol;
        sprite.Node.Visible = false;
        var figure = _tall[reel];
        figure.Node.Position = new Vector2(0, (G012_SlotMainGame.VisibleRows - 1 - row) * _view.FaceHeight * World.PixelsPerUnit);
        figure.Take(sprite.Picture, _tallMotions);
        figure.Play(SymbolMotions.Win);
    }
}
