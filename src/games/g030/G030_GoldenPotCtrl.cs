using System.Numerics;

namespace Kavora.Games.G030;

/// <summary>The golden pots of a set of reels. They ride on their symbols while the reels turn, and stand over the cells once they have landed.</summary>
internal sealed class G030_GoldenPotCtrl
{
    private const float Size = 74;
    private const int OverSymbols = 1000;

    /// <summary>How large a pot becomes when it cheers in the middle of its cell.</summary>
    private const float Grown = 1.75f;

    private static readonly Vector2 Corner = new(48, 34);
    private static readonly Dictionary<string, bool> Known = [];

    private readonly Dictionary<Text_ReelFace, Sprite> _riding = [];
    private readonly Text_ReelMgr _reels;
    private readonly Node[][] _landed;
    private readonly Dictionary<Node, Node> _lights = [];

    public G030_GoldenPotCtrl(ReelsView view, Text_ReelMgr reels)
    {
        _reels = reels;
        var picture = view.Symbols.Pictures[PondSymbols.Pot];
        foreach (var (reel, faces) in reels.m_vecReel.Zip(view.Faces))
        {
            reel.actExtra = ReelFaceExtraInfoCheck;
            foreach (var (face, shown) in reel.m_vecReelFace.Zip(faces))
            {
                var pot = new Node(shown.Content, "pot")
                {
                    Position = Corner / World.PixelsPerUnit,
                    Scale = new Vector2(Size / picture.Width),
                    Order = OverSymbols,
                };
                _riding[face] = new Sprite(pot, picture) { Enabled = false };
            }
        }

        var lights = view.NewLayer("pot-lights");
        var layer = view.NewLayer("pots");
        _landed = [.. view.WinFrames.Select((cells, reel) => cells.Select((_, row) =>
        {
            var pot = AddPot(view.OnCell(layer, reel, row), picture);
            _lights[pot] = EffectKit.WinShine(view.OnCell(lights, reel, row), 0, 0, 2.4f * view.Wide.CellHeight);
            _lights[pot].Active = false;
            return pot;
        }).ToArray())];
    }

    public IEnumerable<Node> Landed => _landed.SelectMany(reel => reel).Where(pot => pot.Active);

    /// <summary>Whether a symbol's text names a pot. Each text is read once: it passes on turning reels again and again.</summary>
    public static bool LiesOn(string extraInfo) =>
        Known.TryGetValue(extraInfo, out bool isPot) ? isPot : Known[extraInfo] = SymbolInfo.Read(extraInfo).Text("GoldenPot") == "1";

    public void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        _riding[face].Enabled = LiesOn(symbol.ExtraInfo);
        face.m_txtShowString!.Text = PondSymbols.WordOn(symbol.Id);
    }

    /// <summary>Tells whether the reel has brought a pot.</summary>
    public bool Land(int reel)
    {
        foreach (var (row, pot) in _landed[reel].Index())
        {
            var riding = _riding[_reels.m_vecReel[reel].m_vecReelFace[PondSymbols.Above + row]];
            (pot.Active, riding.Enabled) = (riding.Enabled, false);
            Swell(pot);
        }

        return Array.Exists(_landed[reel], pot => pot.Active);
    }

    /// <summary>Before the reels turn, pots that are still there get on their symbols again.</summary>
    public void Reset()
    {
        foreach (var (reel, pots) in _landed.Index())
        {
            foreach (var (row, pot) in pots.Index().Where(cell => cell.Item.Active))
            {
                (pot.Active, _riding[_reels.m_vecReel[reel].m_vecReelFace[PondSymbols.Above + row]].Enabled) = (false, true);
            }
        }
    }

    public void Cheer()
    {
        foreach (var pot in Landed)
        {
            pot.World.Tweens.Kill(pot);
            pot.World.Tweens.Move(pot, Vector2.Zero, .3f).Eased(Ease.OutBack);
            pot.World.Tweens.Stretch(pot, new Vector2(Grown), .3f).Eased(Ease.OutBack).OnComplete(() =>
                pot.World.Tweens.Stretch(pot, new Vector2(1.12f * Grown), .3f).Loops(-1, true));
            _lights[pot].Active = true;
        }
    }

    /// <summary>Puts the pots back in their corners.</summary>
    public void Rest()
    {
        foreach (var (pot, light) in _lights.Where(static pot => pot.Value.Active))
        {
            pot.World.Tweens.Kill(pot);
            (pot.Position, pot.Stretch, light.Active) = (Corner, Vector2.One, false);
        }
    }

    private static void Swell(Node pot)
    {
        pot.World.Tweens.Kill(pot);
        pot.Stretch = new Vector2(1.5f);
        pot.World.Tweens.Stretch(pot, Vector2.One, .4f).Eased(Ease.OutBounce);
    }

    private static Node AddPot(Node cell, Picture picture) =>
        new Image(new Node(cell, "pot") { Position = Corner, SizeDelta = new Vector2(Size), Active = false }, picture).Node;
}
