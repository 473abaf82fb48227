using System.Globalization;

namespace Kavora.Games.G036;

/// <summary>One row of the leaderboard: picture, name, score and, in the final, the badge of its place.</summary>
public sealed class G036_RankObject
{
    private const float WinStays = 2;

    private static readonly string[] WinWords = ["slot_win_big", "slot_win_huge", "slot_win_massive", "slot_win_apocalyptic"];

    private readonly SlotTheme _theme;
    private readonly Node _node;
    private readonly FittedImage Photo;
    private readonly Label Name;
    private readonly Label txtScore;
    private readonly Image rankImg;
    private readonly Label _place;
    private readonly Label _win;
    private bool _isUpright;
    private int _slot;

    internal G036_RankObject(Node board, SlotTheme theme, int slot, bool isPlayer)
    {
        (_theme, _slot) = (theme, slot);
        _node = isPlayer ? RowKit.Plate(board, 0, 0, 252, 86) : RowKit.Dark(board, 0, 0, 252, 86);
        _node.Picture("kit/disc", 12, 11, 60).Color = theme.Colour("enamelMiddle", 0x15685E);
        Photo = new FittedImage(_node.Box("photo", 17, 16, 50, 50), theme.World.Art["kit/owl"]);
        _node.Picture("kit/round-frame", 6, 5, 72);
        rankImg = _node.Picture(theme.Own("place-1"), 192, 12, 58);
        Name = _node.Text("", 82, 26, new TextLook(21, Edge: 4), Align.Left, 112);
        txtScore = _node.Text("", 82, 56, new TextLook(30, Face.Gold, 5), Align.Left, 108);
        _place = rankImg.Node.Text("", 29, 32, new TextLook(24, Edge: 5));
        _win = BadgeKit.Word(_node, "", 90, -8, 160);
        _win.Node.Parent!.Active = false;
        _node.OnForm(upright =>
        {
            _isUpright = upright;
            Reset_RankMove(_slot);
        });
    }

    /// <summary>Nobody while the row is empty.</summary>
    public Entrant? Holder { get; private set; }

    /// <summary>Its place from 1 on; 0 before there are places.</summary>
    public int RankNum { get; private set; }

    /// <summary>Slot 0 is the board's head; upright they stand in two columns.</summary>
    public static Place SlotOf(int slot, bool upright) =>
        upright ? new Place(6 + slot / 3 * 218, 174 + slot % 3 * 74, 252, 86, .845f) : new Place(8, 60 + slot * 90, 252, 86);

    public void Show(Entrant? holder, bool showsScore)
    {
        Holder = holder;
        _node.Alpha = holder is null ? .55f : 1;
        Photo.Node.Active = holder is not null;
        Photo.Picture = holder?.Photo ?? Photo.Picture;
        Name.Text = holder?.Name ?? "";
        txtScore.Text = holder is null ? "" : showsScore ? holder.Score.ToString(CultureInfo.InvariantCulture) : "---";
    }

    public void Pop() => _node.Bump(1.08f, .4f);

    /// <param name="bigWinType">From 1 for a big win; nothing shows for 0.</param>
    public void ShowWin(int bigWinType)
    {
        if (bigWinType is < 1 or > 4)
        {
            return;
        }

        var tag = _win.Says(WinWords[bigWinType - 1]).Node.Parent!;
        tag.PopIn();
        tag.Alpha = 1;
        tag.World.Tweens.Fade(tag, 0, .2f).After(WinStays).OnComplete(() => tag.Active = false);
    }

    /// <summary>It stands in a slot at once.</summary>
    public void Reset_RankMove(int slot)
    {
        _slot = slot;
        _node.Calm();
        _node.Put(SlotOf(slot, _isUpright));
    }

    public void ForgetRank()
    {
        RankNum = 0;
        rankImg.Node.Active = false;
    }

    /// <summary>It glides to the slot of a place and takes its badge.</summary>
    public void MoveTo(int rank)
    {
        RankNum = rank;
        rankImg.Picture = _node.World.Art[_theme.Own(FormattableString.Invariant($"place-{rank}"))];
        _place.Set(rank);
        rankImg.Node.PopIn(.7f);
        var from = _node.Position;
        Reset_RankMove(rank);
        (var to, _node.Position) = (_node.Position, from);
        _node.World.Tweens.Move(_node, to, .5f).After(.2f).Eased(Ease.InOut);
    }
}
