/*
 * Builds the bar and its clock, and switches the bar between three parts: the way to the final,
 * the final, and the Wyrmcrown games. Show turns on one part and turns off the others, then has
 * Arrange place everything for it. The figures of the final come from the rank manager's field and
 * from the gifts that SetrankGift has stored, so gifts should be stored before the final is drawn.
 * The clock is not a child of the bar and has to be shown and hidden along with it.
 */
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The bar over the reels: the spins to the final, then what each place would win, and at last the Wyrmcrown games' own words.</summary>
public sealed partial class G036_TopMessageBarManager : Component
{
    private const float Width = 744;
    private const float Height = 88;
    private const float FirstPlace = 306;
    /// <summary>
    /// Middle of the red sign, 548 + 186 / 2, where the shrinking call to hurry ends.
    /// </summary>
    private const float SignMiddle = 641;
    private const float OwnGamesMiddle = 157;

    private readonly SlotTheme _theme;
    private readonly Node _bar;
    private readonly Node _clock;
    private readonly Node _bgTopBar;
    private readonly Node _final;
    private readonly Node _wcxTopBar;
    private readonly Label _bgRound;
    private readonly Label _toFinal;
    private readonly Label _ownGames;
    private readonly Image _imgWcxType;
    private readonly G036_TopRankObj[] _listTopRankObj;
    /// <summary>
    /// Keyed by the number of players in the field; each list is indexed by place, counted from 0.
    /// </summary>
    private Dictionary<int, Gs.GiftSpin> _gifts = [];

    internal G036_TopMessageBarManager(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        (Hub, _theme) = (hub, theme);
        _clock = RowKit.Dark(node, 0, 0, 252, 86);
        _clockIcon = _clock.Picture("kit/clock", 16, 15, 56).Node;
        _endsIn = _clock.Text("", 160, 23, new TextLook(20, Edge: 4), fit: 150).Says("g036_ends_in");
        text_topMessageTimer = _clock.Text("00:00", 160, 55, new TextLook(38, Face.Gold, 6));

        _bar = RowKit.Dark(node, 0, 0, Width, Height);
        _imgWcxType = _bar.Picture(theme.Own("layout-corners"), 12, 7, 90);

        _bgTopBar = new Node(_bar, "qualifying").Fill();
        _bgTopBar.Picture(theme.Own("crossed-axes"), 20, 6, 76);
        _bgRound = _bgTopBar.Text("", 150, 44, new TextLook(60, Face.Gold, 9), fit: 90);
        _toFinal = _bgTopBar.Text("", 206, 44, new TextLook(32, Edge: 6), Align.Left, 330);
        go_rankTimer = _bgTopBar.Bar("kit/tag-red", 548, 4, 186, 80).Node;
        _hurryUp = go_rankTimer.Text("", 93, 22, new TextLook(24, Edge: 4, Line: 0x73080F), fit: 160).Says("g036_hurry");
        text_rankTimer = go_rankTimer.Text("00:00", 93, 53, new TextLook(38, Face.Gold, 6));
        // Starts hidden, and nothing in this class turns it on; OnFrame only watches it.
        go_rankTimer.Active = false;

        _final = new Node(_bar, "final").Fill();
        _ownGames = _final.Text("", OwnGamesMiddle, 34, new TextLook(52, Face.Gold, 8), fit: 96);
        _final.Text("", OwnGamesMiddle, 72, new TextLook(20, Edge: 4), fit: 96).Says("g036_your_games");
        _final.Text("", 232, 25, new TextLook(21, Face.Gold, 4), Align.Left, 70).Says("g036_by_place");
        _final.Text("", 232, 63, new TextLook(21, Edge: 4), Align.Left, 70).Says("g036_by_score");
        _listTopRankObj =
        [
            .. Enumerable.Range(0, G036_RankManager.Places)
                .Select(place => new G036_TopRankObj(_final, theme, place + 1, FirstPlace + place * G036_TopRankObj.Width)),
        ];

        _wcxTopBar = new Node(_bar, "wyrmcrown").Fill();
        _wcxTopBar.Picture(theme.Own("wyrm-crown"), Width - 98, 4, 80);
        _wcxTopBar.Text("", Width / 2, 44, new TextLook(48, Face.Gold, 8), fit: 510).Says("g036_super");
        _calls = _bar.Box("calls", 0, 0, 0, 0);
        HideTopMessage();
        // Registered last, since Arrange touches the labels and nodes made above.
        node.OnForm(Arrange);
    }

    private G036_GameManager Hub { get; }

    /// <summary>The player is in the final.</summary>
    public bool bIsChangeFinalMessage { get; set; }

    /// <summary>The sign that the final has begun without the player.</summary>
    public Node go_rankTimer { get; }

    public Label text_rankTimer { get; }

    public Label text_topMessageTimer { get; }

    /// <summary>The call to hurry covers the bar, and shrinks into the sign with the clock.</summary>
    public OneShot AddHurryUp(float seconds)
    {
        // The clip moves the child "call", so the outer node keeps its place at the middle of the
        // bar.
        var shot = new Node(_calls, "hurry-up");
        var call = new Node(shot, "call");
        // Drawn around the origin, so that it scales from its middle, and 2 units beyond the bar
        // at top and bottom to cover it.
        call.Bar("kit/tag-red", -Width / 2, -Height / 2 - 2, Width, Height + 4);
        call.Picture(_theme.Own("flame"), -338, -43, 58);
        call.Text("", -20, 0, new TextLook(62, Face.Gold, 12, Line: 0x73080F), fit: 440).Says("g036_hurry");
        FlyingDragon.Add(call.Box("dragon", 282, 0, 0, 0), _theme, 120);
        // The call leaves in the last .35 seconds. With 3 seconds it holds until 2.65, then
        // shrinks to a quarter while it moves 641 - 372 = 269 to the right. Below 1.75 seconds
        // this key would come before the one at 1.4 and the keys would be out of order.
        float leaves = seconds - .35f;
        return new OneShot(shot, new Clip(
            "hurry-up",
            seconds,
            false,
            new Track("call", Moves.Scale, (0, .2f), (.35f, 1, Ease.OutBack), (.6f, 1), (.8f, 1.04f), (1, 1), (1.2f, 1.04f), (1.4f, 1), (leaves, 1), (seconds, .25f, Ease.In)),
            new Track("call", Moves.X, (leaves, 0), (seconds, SignMiddle - Width / 2, Ease.In))));
    }

    /// <summary>Gifts that a reply leaves out stay as they were.</summary>
    public void SetrankGift() => _gifts = Hub.Battle.RankGift.Count > 0 ? new(Hub.Battle.RankGift) : _gifts;

    /// <summary>The spins for a place, counted from 0, in a field of so many.</summary>
    public int GetGiftRoundNum(int playNum, int rankNum)
    {
        // A field outside 1 to Places is logged and gives 0 spins, so callers always get a number.
        if (playNum is < 1 or > G036_RankManager.Places)
        {
            World.Log.Error(FormattableString.Invariant($"[G036_TopMessageBarManager]playNum超過，playNum：{playNum}"));
            return 0;
        }

        // A lone player gets 1 without a look at the gifts; a gift that is not known counts as 0.
        return playNum == 1 ? 1 : GiftOf(playNum, rankNum) ?? 0;
    }

    public void ShowQualifying() => Show(_bgTopBar);

    /// <summary>The player's spins left before the final.</summary>
    public void SetBgRound(int round)
    {
        _bgRound.Set(round);
        _bgRound.Node.Bump();
        _toFinal.Says(round == 1 ? "g036_to_final_one" : "g036_to_final");
    }

    /// <param name="bRecover">The player comes back: the rows stand in their places already.</param>
    public void SetFinalTopMessage(bool bRecover)
    {
        // The rank manager must know whether this is a first entry before FinalShowRank runs, and
        // the figures are filled in before the places pop up one by one.
        bIsChangeFinalMessage = true;
        Hub.RankManager.bFristInFinal = !bRecover;
        Show(_final);
        Hub.RankManager.FinalShowRank(bRecover);
        Hub.panelManager.CloseHurryUpPanel();
        UpdateFinalTopMessage();
        Run(WaitShowTopRankObj());
    }

    /// <summary>Each place shows its gift and the games of whoever holds it.</summary>
    public void UpdateFinalTopMessage()
    {
        // Copied once, as the count of the whole field, rows without a rank included, chooses the
        // list of gifts.
        var field = Hub.RankManager.Field.ToList();
        foreach (var row in field.Where(row => row.RankNum > 0))
        {
            bool isOwn = row.PlayID == G036_RankObject.Player;
            // RankNum counts from 1 and the gifts from 0. A missing gift stays null here, not 0,
            // so that the place keeps the number it shows already.
            int? gift = field.Count == 1 ? 1 : GiftOf(field.Count, row.RankNum - 1);
            _listTopRankObj[row.RankNum - 1].Show(gift, row.freeSpin, isOwn);
            if (isOwn)
            {
                // The player's total takes in the gift of the place held now: 12 gathered and a
                // gift of 5 show 17, and it changes when the place does.
                _ownGames.Set(row.freeSpin + (gift ?? 0));
            }
        }
    }

    public void ChangeWCXTopMessage()
    {
        Show(_wcxTopBar);
        // Has to follow Show, which turns the clock on for every part.
        _clock.Active = false;
    }

    public void HideTopMessage() => _bar.Active = _clock.Active = false;

    /// <summary>
    /// Null when there is no list for this size of field or the list is too short for the place.
    /// Only the upper end is checked, so rankNum must be 0 or more.
    /// </summary>
    private int? GiftOf(int playNum, int rankNum) =>
        _gifts.GetValueOrDefault(playNum)?.List is { } gifts && rankNum < gifts.Count ? gifts[rankNum] : null;

    private void Show(Node part)
    {
        _bar.Active = _clock.Active = true;
        (_bgTopBar.Active, _final.Active, _wcxTopBar.Active) = (_bgTopBar.Is(part), _final.Is(part), _wcxTopBar.Is(part));
        Arrange(World.Screen.Upright);
        // The winner's picture belongs to the final and the Wyrmcrown games; it is looked up at
        // each showing, because the type comes from the current battle.
        _imgWcxType.Node.Active = !_bgTopBar.Active;
        if (_imgWcxType.Node.Active)
        {
            _imgWcxType.Picture = World.Art[_theme.Own(WinnerType.Of(Hub.Battle).Picture)];
            _bar.Bump(1.08f);
        }
    }

    private IEnumerator<Wait> WaitShowTopRankObj()
    {
        // Hides all places, then brings back only as many as the field has players. With three
        // players they pop up at .35, .5 and .65 seconds, and the rest stay hidden.
        Array.ForEach(_listTopRankObj, place => place.Node.Active = false);
        yield return .35f;
        foreach (var place in _listTopRankObj.Take(Hub.RankManager.Field.Count()))
        {
            place.Node.PopIn();
            Hub.soundSystem.PlayOneOf(Sound.G036_G011_SE_DenmoorCollections_Reward, G036_RankManager.Places);
            yield return .15f;
        }
    }
}
