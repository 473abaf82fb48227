using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G036;

/// <summary>One row of the leaderboard: picture, name, score and, in the final, the badge of its place.</summary>
public sealed class G036_RankObject : Component
{
    public const string Player = "player";

    private const string Normal_UserTexture = "g036/knight-helmet";
    private const float BadgeTime = .2f;
    private const float MoveTime = .5f;
    private const float WinStays = 2;
    private const float NameSize = 21.5f;

    /// <summary>Where a name ends: at the row's end, or at the badge.</summary>
    private const float NameEnd = 244;
    private const float NameEndAtBadge = 200;

    private static readonly string[] WinWords = ["slot_win_big", "slot_win_huge", "slot_win_massive", "slot_win_apocalyptic"];

    private readonly SlotTheme _theme;
    private readonly Node _portrait;
    private readonly FittedImage _photo;
    private readonly NameMarquee _nameSign;
    private readonly Label _txtScore;
    private readonly Image _rankImg;
    private readonly Label _place;
    private readonly Label _win;
    private StepTask? _moving;
    private string _name = "";
    private bool _isUpright;
    private bool _isLow;
    private int _slot;

    internal G036_RankObject(Node board, G036_GameManager hub, SlotTheme theme, int slot)
        : base(slot == 1 ? RowKit.Plate(board, 0, 0, 252, 86) : RowKit.Dark(board, 0, 0, 252, 86))
    {
        (Hub, _theme, _slot) = (hub, theme, slot);
        _portrait = Node.Box("portrait", 6, 5, 72, 72);
        _portrait.Picture("kit/disc", 6, 6, 60).Color = theme.Colour("enamelMiddle", 0x15685E);
        _photo = new FittedImage(_portrait.Box("photo", 11, 11, 50, 50), World.Art[Normal_UserTexture]);
        _portrait.Picture("kit/round-frame", 0, 0, 72);
        _rankImg = Node.Picture(theme.Own("place-1"), 199, 14, 54);
        _nameSign = new NameMarquee(Node, 82, 26, NameEnd - 82, new TextLook(NameSize, Edge: 4), Align.Left);
        _txtScore = Node.Text("", 82, 56, new TextLook(30, Face.Gold, 5), Align.Left, 108);
        _place = _rankImg.Node.Text("", 27, 30, new TextLook(23, Edge: 5));
        _win = BadgeKit.Word(Node, "", 0, 0, 160);
        _win.Node.Parent!.Angle = 0;
        Player_Clear();
        Node.OnForm(upright =>
        {
            _isUpright = upright;
            Arrange();
        });
    }

    private G036_GameManager Hub { get; }

    /// <summary>The player or a rival has this row.</summary>
    public bool bHaveBot { get; private set; }

    public string PlayID { get; private set; } = "";

    public int Score { get; private set; }

    public long freeSpin { get; private set; }

    /// <summary>The place that the row tells, from 1 on; 0 before there are places.</summary>
    public int RankNum { get; private set; }

    private Place OwnSlot => _isLow ? LowSlotOf(_slot, _isUpright) : SlotOf(_slot, _isUpright);

    private bool IsFinal => Hub.topMessageBarManager.bIsChangeFinalMessage;

    /// <summary>Where a slot is. Slot 0 is the board's head; upright the slots hang from the jackpots in two low rows of three.</summary>
    public static Place SlotOf(int slot, bool upright) =>
        upright ? new Place(6 + slot % 3 * 238, 176 + slot / 3 * 49, 252, 50, .92f) : new Place(18, 65 + slot * 83, 252, 86, .92f);

    /// <summary>Low rows leave half of the room to what stands below them.</summary>
    public void MakeRoom(bool isInNest)
    {
        _isLow = isInNest;
        Arrange();
    }

    /// <param name="Url">Where a rival's picture is: on the web, or among the machine's own.</param>
    public void Player_Enter(string Url, string name, string playId, int startScore, bool isplayer)
    {
        (bHaveBot, PlayID, Score, freeSpin) = (true, playId, startScore, 1);
        _photo.Picture = isplayer ? Avatars.Current : World.Art[World.Art.Has(Url) ? Url : Normal_UserTexture];
        if (!isplayer && !World.Art.Has(Url))
        {
            // The rows are hidden while rivals are found.
            Hub.Run(GetTexture(Url, playId));
        }

        ShowHolder(name.Length > 0 ? name : "Player", isplayer || IsFinal);
    }

    /// <param name="bigWinType">From 1 for a big win; nothing shows for 0.</param>
    public void Player_Score(int score, long freespin, int bigWinType, bool self)
    {
        (Score, freeSpin) = (score, freespin);
        if (!self && !IsFinal)
        {
            return;
        }

        ShowScore();
        if (bigWinType is >= 1 and <= 4)
        {
            var tag = _win.Says(WinWords[bigWinType - 1]).Node.Parent!;
            tag.PopIn();
            tag.Alpha = 1;
            World.Tweens.Fade(tag, 0, .2f).After(WinStays).OnComplete(() => tag.Active = false);
        }
    }

    public void Player_Clear()
    {
        (bHaveBot, PlayID, _name, Score, freeSpin) = (false, "", "", 0, 1);
        _nameSign.Show("");
        _txtScore.Text = "";
        ShowSeat();
        _photo.Node.Active = _rankImg.Node.Active = _win.Node.Parent!.Active = false;
        PlaceName();
    }

    /// <summary>Whoever stood below moves up into this row.</summary>
    public void TakeOver(G036_RankObject next)
    {
        (bHaveBot, PlayID, Score, freeSpin, _photo.Picture) = (true, next.PlayID, next.Score, next.freeSpin, next._photo.Picture);
        ShowHolder(next._name, false);
    }

    public void Bump() => Node.Bump(1.08f, .4f);

    /// <summary>The row has fallen behind.</summary>
    public void Player_RankUp(int newRank) => Move(newRank, pops: true);

    /// <summary>The row climbs.</summary>
    public void Player_RankDown(int newRank) => Move(newRank, pops: false);

    public void Reset_RankMove(int rankIndex, bool Immediately)
    {
        if (rankIndex is < 1 or > G036_RankManager.Places)
        {
            World.Log.Error(FormattableString.Invariant($"[G036_RankObject]Reset_RankMove出現規範外的名次，值為：{rankIndex}"));
            return;
        }

        _moving?.Stop();
        SetRank(rankIndex);
        GoTo(rankIndex, Immediately ? 0 : MoveTime);
    }

    /// <summary>Gives the row its place, as long as places move nobody.</summary>
    public void SetRank(int rank)
    {
        RankNum = rank;
        _rankImg.Picture = World.Art[_theme.Own(FormattableString.Invariant($"place-{rank}"))];
        _place.Set(rank);
    }

    /// <summary>The final shows what was hidden until now.</summary>
    public void ShowRankImg()
    {
        ShowScore();
        if (!_rankImg.Node.Active)
        {
            _rankImg.Node.PopIn(BadgeTime);
            PlaceName();
        }
    }

    /// <summary>Where a slot is among low rows. The clock is no head of theirs, so slot 1 is the first.</summary>
    private static Place LowSlotOf(int slot, bool upright) =>
        upright ? new Place(6, 178 + (slot - 1) * 44, 252, 50, .845f) : new Place(8, 60 + (slot - 1) * 47, 252, 50, .9f);

    /// <summary>A seat that nobody has taken is not there.</summary>
    private void ShowSeat() => Node.Visible = bHaveBot;

    private void Arrange()
    {
        Node.Put(OwnSlot);
        bool isLow = _isLow || _isUpright;
        _portrait.Put(isLow ? new Place(6, 2, 72, 72, .64f) : new Place(6, 5, 72, 72));
        PlaceName();
        _txtScore.Look = _txtScore.Look with { Size = isLow ? 24 : 30 };
        _txtScore.MoveTo(isLow ? 58 : 82, isLow ? 35 : 56);
        _rankImg.Node.Put(isLow ? new Place(204, 3, 54, 54, .82f) : new Place(199, 14, 54, 54));
        _win.Node.Parent!.Put(isLow ? new Place(112, 22, 138, 27) : new Place(82, -17, 160, 30));
    }

    private void PlaceName()
    {
        var (x, y) = _isLow || _isUpright ? (58f, 14f) : (82f, 26f);
        _nameSign.Put(new Place(x, y - NameSize, (_rankImg.Node.Active ? NameEndAtBadge : NameEnd) - x, 2 * NameSize));
    }

    private void ShowHolder(string name, bool showsScore)
    {
        _name = name;
        _nameSign.Show(name);
        ShowSeat();
        _photo.Node.Active = true;
        _txtScore.Text = "---";
        if (showsScore)
        {
            ShowScore();
        }
    }

    private void ShowScore() => _txtScore.Text = Score.ToString(CultureInfo.InvariantCulture);

    private void Move(int newRank, bool pops)
    {
        _moving?.Stop();
        SetRank(newRank);
        _moving = Run(Glide(newRank, pops));
    }

    /// <summary>The badge of the new place makes room while the row glides to its new slot.</summary>
    private IEnumerator<Wait> Glide(int rank, bool pops)
    {
        World.Tweens.Stretch(_rankImg.Node, Vector2.Zero, BadgeTime);
        yield return BadgeTime;
        GoTo(rank, MoveTime);
        if (pops)
        {
            World.Tweens.Stretch(Node, new Vector2(1.05f), BadgeTime);
            World.Tweens.Stretch(Node, Vector2.One, MoveTime - BadgeTime).After(BadgeTime);
        }

        yield return MoveTime;
        _rankImg.Node.PopIn(BadgeTime);
    }

    private void GoTo(int slot, float seconds)
    {
        _slot = slot;
        Node.Calm();
        var from = Node.Position;
        Node.Put(OwnSlot);
        if (seconds > 0)
        {
            (var to, Node.Position) = (Node.Position, from);
            World.Tweens.Move(Node, to, seconds).Eased(Ease.Linear);
        }
    }

    private IEnumerator<Wait> GetTexture(string url, string playId)
    {
        var picture = new PictureDownload(World, url);
        yield return Wait.For(picture.Steps());
        if (picture.Result is not { } photo)
        {
            string from = url.Length > 0 ? $"：{url}；Error訊息：{picture.Error}" : "為null";
            World.Log.Warning("[G036_RankObject]大頭貼下載失誤，換成預設大頭貼。下載網址" + from, this);
        }
        else if (Hub.RankManager.RowOf(playId) is { } row)
        {
            row._photo.Picture = photo;
        }
    }
}
