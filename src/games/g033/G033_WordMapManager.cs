using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The words that the letters fill. Below a third of the open bets the map is locked, and a press raises the bet.</summary>
public sealed class G033_WordMapManager : LockedStrip
{
    private const string Words = "SPRIGGLET WOOD";
    private const float Pitch = 50;
    private const float LeafSize = 52;
    private const float Middle = Height / 2;
    private const float LettersCome = .6f;
    private const float LettersFade = .32f;

    private readonly G033_GameManager _hub;
    private readonly G033_WordSet[] _words;
    private readonly OneShot _hit;
    private readonly Node _allCollected;
    private readonly Node _letters;

    /// <summary>The notice stays until it is closed, or the bet changes.</summary>
    protected override float? NoticeStays => null;

    internal G033_WordMapManager(Node on, SlotTheme theme, G033_GameManager hub)
        : base(on, "words", "g033_notice", hub, StyleOf(hub), signWidth: 190)
    {
        _hub = hub;

        // Layer by layer, so that pictures and texts are drawn together.
        _letters = new Node(Content, "letters") { Alpha = 0 }.Fill();
        Node[] layers = [.. Enumerable.Range(0, 4).Select(_ => new Node(_letters, "layer").Fill())];
        Lock.Changed += _ => ShowLetters();
        _words =
        [
            .. from letter in Words.Index()
               where letter.Item != ' '
               let x = Width / 2 + (letter.Index - (Words.Length - 1) / 2f) * Pitch
               select new G033_WordSet(
                   layers[0].Picture(theme.Own("letter-leaf"), x - LeafSize / 2, Middle - LeafSize / 2, LeafSize),
                   layers[2].Text(letter.Item.ToString(), x, Middle, new TextLook(33, Edge: 5)),
                   layers[1].Picture("kit/badge", x + 4, Middle + 2, 30).Node,
                   layers[3].Text("", x + 19, Middle + 17, new TextLook(20, Edge: 4), fit: 24)),
        ];
        Array.ForEach(_words, word => word.Show(0));
        _hit = OneShotKit.Sweep(Content, 0, Middle, Width);
        _allCollected = new Node(Content, "all-collected") { Active = false };
        EffectKit.Sparks(_allCollected, 90, new Vector2(20, 54), new Vector2(40, 190), new Vector2(Width, Height));
    }

    public override void FollowBet(decimal bet, bool isFirst)
    {
        CloseMapNoticeBoard();
        base.FollowBet(bet, isFirst);
    }

    /// <param name="letters">Counts by the letters' keys; none empties the map.</param>
    public void UpdateMapProgress(IDictionary<string, int>? letters)
    {
        if (letters is null)
        {
            Array.ForEach(_words, word => word.Show(0));
            return;
        }

        foreach (var (key, count) in letters)
        {
            if (G033_ExtraInfoClass.Of(key) is { } word && Has(word))
            {
                _words[word.Place].Show(count);
            }
        }
    }

    public void ShowTipsHitFx(IDictionary<string, int>? letters)
    {
        UpdateMapProgress(letters);
        _hub.soundSystem.Play(Sound.G033_G004_SE_LettersCollect);
        _hit.Play();
    }

    public void ShowOrHideTipsAllCollectFx(bool bActice)
    {
        _allCollected.Active = bActice;
        Node.Calm();
        if (bActice)
        {
            Node.Pulse(1.08f, .6f);
        }
    }

    /// <summary>Whether the map has a place for this letter: another server's phrase may be longer.</summary>
    internal bool Has(G033_ExtraInfoClass word) => word.Place < _words.Length;

    internal Node PlaceOf(int place) => _words[place].Leaf.Node;

    /// <summary>Explains the map, but not between automatic spins, when the bet cannot be changed either.</summary>
    protected override void Explain()
    {
        if (_hub.barBottomGame is { m_btnPositive.Interactable: true, m_btnNegative.Interactable: true })
        {
            base.Explain();
        }
    }

    /// <summary>Shows the letters, which are seen only while the map is open.</summary>
    private void ShowLetters()
    {
        World.Tweens.Kill(_letters);
        World.Tweens.Fade(_letters, bCoinHintIsShow ? 0 : 1, LettersFade).Eased(Ease.Linear).After(bCoinHintIsShow ? 0 : LettersCome);
    }

    private static LockStyle StyleOf(G033_GameManager hub) =>
        new(hub.soundSystem.Entry(Sound.G033_G019_SE_Phraselock), hub.soundSystem.Entry(Sound.G033_G019_SE_PhraseUnlock))
        {
            LeastBet = hub.BetAboveLowestThird,
            Says = "g033_bet",
            HeardAtEntry = LockEntry.Open,
        };
}
