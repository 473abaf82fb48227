using System.Numerics;

namespace Kavora.Games.G030;

/// <summary>A little machine of three reels on a cell. It comes forward while it is played, and keeps its win in sight afterwards.</summary>
public sealed class G030_ClassicSlotCtrl : Component
{
    internal const int Size = 3;

    private const float OnCell = .27f;
    private const float Forward = .74f;
    private const float OverPlate = 30;
    private const float MoveTime = .35f;

    private static readonly int[] Tape = [5, 4, 1];
    private static readonly string[] PictureNames =
        ["golden-pot", "classic-1-seven", "frog", "umbrella", "classic-4-bell", "classic-5-cherries", "rubber-duck", "water-lily"];

    /// <summary>0 MINOR, 1 MAJOR, 2 GRAND.</summary>
    public readonly int SlotType;

    private readonly ReelSet _set;
    private readonly Node _light;
    private readonly Label _win;

    internal G030_ClassicSlotCtrl(Node cell, SlotTheme theme, int symbol, Action landed)
        : base(new Node(cell, "machine") { Scale = Vector2.Zero })
    {
        SlotType = symbol - PondSymbols.FirstClassic;
        _light = EffectKit.Rays(Node, 0, 0, 1000).Node;
        _light.Active = false;
        _set = new ReelSet(Node, theme, Size, Size, ReelPace.Normal with { First = 18, Rest = 8 }, G030_WinSymbolSystem.ChangeWinTime);
        _set.Reels.m_vecReel[0].m_reelData.m_vecReelSprite = [.. PictureNames.Select(name => theme.Symbol(name, _set.View.Wide.CellHeight, "classic"))];
        foreach (var reel in _set.Reels.m_vecReel)
        {
            reel.m_pbReelSymbolGridle = new Gs.ReelTape { Symbols = { Tape.Select(id => new Gs.ReelSymbol { Id = id }) } };
            reel.m_actWaitStopOver = _ => landed();
            Lay(reel, [Tape[0], Tape[2], Tape[1]]);
        }

        var plate = Node.Bar("slot-kit/jackpot-bar-" + JackpotKit.NameOf(JackpotLevel.Minor - SlotType), -290, 186, 580, 120).Node;
        plate.Text(PondSymbols.WordOn(symbol), 102, 58, new TextLook(47, Edge: 9), fit: 144);
        _win = plate.Text("", 375, 58, new TextLook(76, Face.Gold, 10), fit: 330);
        World.Tweens.Scale(Node, OnCell, MoveTime).Eased(Ease.OutBack);
    }

    internal Text_ReelMgr Reels => _set.Reels;

    internal static string PictureOf(int symbol) => PictureNames[symbol];

    /// <summary>The row of the reward table that a win has hit.</summary>
    internal int RowOf(Gs.WinScreenTable win) => win.WintableId switch
    {
        0 => 9,
        <= 7 => 7 - win.WintableId,
        var id => (id - 7 * SlotType) switch
        {
            >= 8 and <= 10 => 7,
            >= 11 and <= 13 => 8,
            _ => 0,
        },
    };

    internal void ComeForward(Node middle)
    {
        Node.Parent!.SiblingIndex = Node.Parent.Parent!.Children.Count - 1;
        _light.Active = true;
        World.Tweens.Kill(Node);
        World.Tweens.MoveWorld(Node, middle.ToWorld(new Vector2(0, OverPlate)), MoveTime);
        World.Tweens.Scale(Node, Forward, MoveTime).Eased(Ease.OutBack);
    }

    internal void ClassicShowWinGrid(ISlotGameData data)
    {
        (_set.Wins.AllWinTable, _set.Wins.WinTables) = (data.winAllFacePos, data.vecWinFacePos);
        _set.Wins.ShowWinSymbol();
    }

    internal void ClassicReelShowWin(decimal decWin) => _win.Text = GameTool.CheckNumberShow(decWin, 1, "N1", 1, true);

    internal void GoBack()
    {
        _set.Wins.WinSymbolInit();
        _light.Active = false;
        World.Tweens.Move(Node, Vector2.Zero, MoveTime);
        World.Tweens.Scale(Node, OnCell, MoveTime);
    }

    internal void SetClassicReelRecoverWin(Gs.G030ClassicGmaeRecordInfo mapInfo)
    {
        foreach (var (reel, screen) in _set.Reels.m_vecReel.Zip(mapInfo.ScoreScreen.Screens))
        {
            Lay(reel, [.. screen.Symbols.Select(symbol => symbol.Id)]);
        }

        ClassicReelShowWin(ServerNumber.Decimal(mapInfo.WinCoins));
    }

    /// <summary>The hidden faces repeat the visible ones.</summary>
    private static void Lay(Text_Reel reel, int[] rows) => reel.SetReelFaceInit([.. reel.Faces.Select((_, face) => new Gs.ReelSymbol { Id = rows[(face + 1) % Size] })]);
}
