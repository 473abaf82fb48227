using System.Numerics;
using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>The words that the letters fill. Below a third of the open bets the map is locked, and a press raises the bet.</summary>
public sealed class G033_WordMapManager : Component
{
    private const string Words = "SPRIGGLET WOOD";
    private const float Pitch = 50;
    private const float LeafSize = 52;
    private const float Middle = LockedStrip.Height / 2;

    private readonly G033_GameManager _hub;
    private readonly LockedStrip _strip;
    private readonly G033_WordSet[] _words;
    private readonly OneShot _hit;
    private readonly Node _allCollected;

    internal G033_WordMapManager(Node on, SlotTheme theme, G033_GameManager hub)
        : base(new Node(on, "word-map").Fill())
    {
        _hub = hub;
        _strip = new LockedStrip(Node, "words", "g033_notice", () => hub.jackpotLockManager.SetCurrentBet(LeastBet));
        var row = _strip.Content;

        // Layer by layer, so that pictures and texts are drawn together.
        Node[] layers = [.. Enumerable.Range(0, 4).Select(_ => new Node(row, "layer").Fill())];
        _words =
        [
            .. from letter in Words.Index()
               where letter.Item != ' '
               let x = LockedStrip.Width / 2 + (letter.Index - (Words.Length - 1) / 2f) * Pitch
               select new G033_WordSet(
                   layers[0].Picture(theme.Own("letter-leaf"), x - LeafSize / 2, Middle - LeafSize / 2, LeafSize),
                   layers[2].Text(letter.Item.ToString(), x, Middle, new TextLook(29, Edge: 5)),
                   layers[1].Picture("kit/badge", x + 6, Middle + 5, 26).Node,
                   layers[3].Text("", x + 19, Middle + 18, new TextLook(17, Edge: 3), fit: 20)),
        ];
        Array.ForEach(_words, word => word.Show(0));
        _hit = OneShotKit.Sweep(row, 0, Middle, LockedStrip.Width);
        _allCollected = new Node(row, "all-collected") { Active = false };
        EffectKit.Sparks(_allCollected, 90, new Vector2(20, 54), new Vector2(40, 190), new Vector2(LockedStrip.Width, LockedStrip.Height));
    }

    public Button btnOpen => _strip.Button;

    internal bool IsLocked => _strip.IsLocked;

    private BarBottomGame Bar => _hub.barBottomGame;

    private int LeastBet => (int)Math.Round(Bar.m_vecBetRange.Count / 3m);

    /// <summary>Locks or opens for the round's bet.</summary>
    public void CheckWordMapState()
    {
        bool isLocked = _hub.RoundBet < Bar.m_vecBetRange[LeastBet];
        _strip.CloseNotice();
        if (_strip.Lock(isLocked))
        {
            World.Tweens.Kill(_strip.Content);
            World.Tweens.Fade(_strip.Content, isLocked ? 0 : 1, .32f);
            _hub.soundSystem.Play(isLocked ? Sound.G033_G019_SE_Phraselock : Sound.G033_G019_SE_PhraseUnlock);
        }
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
            _words[new G033_ExtraInfoClass(key).Place].Show(count);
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
        _strip.Node.Calm();
        if (bActice)
        {
            _strip.Node.Pulse(1.08f, .6f);
        }
    }

    internal Node PlaceOf(int place) => _words[place].Leaf.Node;
}
