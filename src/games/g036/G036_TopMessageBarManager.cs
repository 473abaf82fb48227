using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The bar over the reels: the spins to the final, then what each place would win, and at last the Wyrmcrown games' own words.</summary>
public sealed class G036_TopMessageBarManager : Component
{
    private const float Width = 744;
    private const float Height = 88;

    private readonly G036_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly Node _bar;
    private readonly Node _qualifying;
    private readonly Node _final;
    private readonly Node WCX_TopBar;
    private readonly Label BG_Round;
    private readonly Image imgWcxType;
    private readonly (Node Node, Label Spins)[] listTopRankObj;
    private Dictionary<int, Gs.GiftSpin> _gifts = [];

    internal G036_TopMessageBarManager(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        (_hub, _theme) = (hub, theme);
        _bar = RowKit.Dark(node, 0, 0, Width, Height).Stands(new Place(268, 60, Width, Height), new Place(6, 400, Width, Height, 708 / Width));
        imgWcxType = _bar.Picture(theme.Own("layout-corners"), 12, 7, 90);

        _qualifying = new Node(_bar, "qualifying").Fill();
        _qualifying.Picture(theme.Own("crossed-axes"), 20, 6, 76);
        BG_Round = _qualifying.Text("", 160, 44, new TextLook(60, Face.Gold, 9), fit: 100);
        _qualifying.Text("", 220, 44, new TextLook(32, Edge: 6), Align.Left, 340).Says("g036_to_final");
        HurryUp = _qualifying.Box("hurry-up", 572, 25, 160, 38);
        BadgeKit.Word(HurryUp, "", 0, 0, 160).Says("g036_hurry");
        HurryUp.Active = false;

        _final = new Node(_bar, "final").Fill();
        _final.Text("", 420, 18, new TextLook(18, Edge: 3), fit: 600).Says("g036_prizes");
        listTopRankObj = [.. Enumerable.Range(1, G036_RankManager.Places).Select(AddPlace)];

        WCX_TopBar = new Node(_bar, "wyrmcrown").Fill();
        WCX_TopBar.Picture(theme.Own("wyrm-crown"), Width - 98, 4, 80);
        WCX_TopBar.Text("", Width / 2, 44, new TextLook(48, Face.Gold, 8), fit: 510).Says("g036_super");
        Show(null);
    }

    /// <summary>The player is in the final.</summary>
    public bool bIsChangeFinalMessage => _final.Active;

    /// <summary>Stands on the bar when the final has begun without the player.</summary>
    public Node HurryUp { get; }

    public void SetrankGift() => _gifts = _hub.Battle.RankGift.Count > 0 ? new(_hub.Battle.RankGift) : _gifts;

    /// <summary>The spins for a place, counted from 0, in a field of so many.</summary>
    public int GetGiftRoundNum(int playNum, int rankNum) => playNum == 1 ? 1 : _gifts.GetValueOrDefault(playNum)?.List.ElementAtOrDefault(rankNum) ?? 0;

    public void ShowQualifying()
    {
        Show(_qualifying);
        BG_Round.Set(_hub.Battle.PreSpin);
    }

    /// <summary>A paid spin begins.</summary>
    public void CountSpin()
    {
        if (_hub.Battle.PreSpin > 0)
        {
            BG_Round.Set(_hub.Battle.PreSpin - 1);
            BG_Round.Node.Bump();
        }
    }

    public void SetFinalTopMessage()
    {
        Show(_final);
        _hub.tournamentPanels.CloseHurryUpPanel();
        _hub.battleEventManager.SettleField();
        _hub.RankManager.UpdateRank();
        UpdateFinalTopMessage();
        Run(WaitShowTopRankObj());
    }

    /// <summary>Each place shows its gift and the free spins of whoever holds it.</summary>
    public void UpdateFinalTopMessage()
    {
        foreach (var (place, entrant) in _hub.RankManager.Standings.Index())
        {
            var spins = listTopRankObj[place].Spins;
            spins.Text = FormattableString.Invariant($"{GetGiftRoundNum(_hub.RankManager.Count, place)}+{entrant.FreeSpin}");
            spins.Look = spins.Look with { Face = entrant.PlayID == Entrant.PlayerId ? Face.Gold : Face.White };
        }
    }

    public void ChangeWCXTopMessage() => Show(WCX_TopBar);

    public void HideTopMessage() => Show(null);

    private (Node, Label) AddPlace(int rank)
    {
        var place = _final.Box("place", 112 + (rank - 1) * 124, 30, 120, 52);
        place.Picture(_theme.Own(FormattableString.Invariant($"place-{rank}")), 0, -2, 48);
        place.Text("", 24, 24, new TextLook(20, Edge: 4)).Set(rank);
        return (place, place.Text("", 50, 25, new TextLook(28, Edge: 5), Align.Left, 70));
    }

    private void Show(Node? part)
    {
        _bar.Active = part is not null;
        (_qualifying.Active, _final.Active, WCX_TopBar.Active) = (_qualifying.Is(part), _final.Is(part), WCX_TopBar.Is(part));
        imgWcxType.Node.Active = _final.Active || WCX_TopBar.Active;
        if (imgWcxType.Node.Active)
        {
            imgWcxType.Picture = World.Art[_theme.Own(WinnerLayout.Of(_hub.Battle).Picture)];
            _bar.Bump(1.08f);
        }
    }

    private IEnumerator<Wait> WaitShowTopRankObj()
    {
        Array.ForEach(listTopRankObj, place => place.Node.Active = false);
        yield return GameWait.Seconds(.35f);
        foreach (var (place, _) in listTopRankObj.Take(_hub.RankManager.Count))
        {
            place.PopIn();
            _hub.soundSystem.PlayOneOf(Sound.G036_G011_SE_DenmoorCollections_Reward, G036_RankManager.Places);
            yield return GameWait.Seconds(.15f);
        }
    }
}
