using Music = Kavora.Games.G041.G041_SoundSystem.Music;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>Throws wilds from a panel onto the turning reels: the blue ones in the base game, after a sign, and those of the free games.</summary>
public sealed class G041_WildHitManager : Component
{
    private const float SignTime = 2.4f;
    private const float FlyTime = .35f;
    private const float BetweenHits = .4f;

    private static readonly Clip SignPops = new(
        "pop", SignTime, false, new Track("board", Moves.Scale, (0, 0), (.4f, 1, Ease.OutBack), (SignTime - .25f, 1.06f), (SignTime, 0)));

    private readonly G041_GameManager _hub;
    private readonly Flights[] _emblems;
    private readonly OneShot _sign;
    private readonly Label txt_wildCount;

    /// <param name="node">The whole screen, over the bars.</param>
    public G041_WildHitManager(Node node, G041_GameManager hub)
        : base(node)
    {
        _hub = hub;
        var theme = hub.Stage.Theme;
        _emblems = [.. Enumerable.Range(Colours.Blue, Colours.Gold).Select(colour => new Flights(node, theme.Own("panel", colour), 96))];
        var sign = new Node(node, "guaranteed").Stands(new Place(640, 370, 0, 0), new Place(360, 720, 0, 0));
        var board = new Node(sign, "board");
        EffectKit.Rays(board, 0, -40, 640, .8f);
        board.Picture(theme.Own("panel", Colours.Blue), -140, -180, 280);
        txt_wildCount = board.Text("", 0, -30, new TextLook(92, Edge: 12));
        board.Text("", 0, 140, new TextLook(60, Face.Gold, 10), fit: 660).Says("g041_guaranteed");
        _sign = new OneShot(sign, SignPops);
    }

    /// <summary>The flights are over, so the reels may land.</summary>
    public bool isHitFinish { get; private set; } = true;

    /// <summary>This spin has had wilds thrown.</summary>
    public bool isHitWilds { get; set; }

    private G041_SoundSystem Sounds => _hub.soundSystem;

    public void ShowHitWilds()
    {
        (isHitWilds, isHitFinish) = (true, false);
        Run(WaitShowHitWilds([.. _hub.gameData.Hits]));
    }

    private IEnumerator<Wait> WaitShowHitWilds(Gs.CommonBuffCell[] hits)
    {
        int colour = hits[0].Symbol.Id - Colours.ToWild;
        var panel = _hub.wildPanelManager.Of(colour);
        _hub.ShowOrHideMask(true);
        yield return colour == Colours.Blue ? Wait.For(ShowGuaranteed(hits.Length)) : GameWait.Seconds(1);
        foreach (var hit in hits)
        {
            var cell = (hit.Point.X, hit.Point.Y);
            panel.ConsumeResult();
            _emblems[colour - 1].Fly(panel.Node.WorldPosition, _hub.winSymbolSystem.PlaceOf(cell), FlyTime);
            yield return GameWait.Seconds(FlyTime);
            _hub.wildCells.ShowHitSymbol(cell, hit.Symbol);
            _hub.shake.Shake(.2f, 7);
            Sounds.Play(Sound.G041_SE_Guaranteedwildshit);
            yield return GameWait.Seconds(BetweenHits);
        }

        if (colour == Colours.Blue)
        {
            Sounds.Stop(Sound.G041_LSE_GuaranteedWilds);
            Sounds.FadeTo(Sounds.Entry(Music.G041_BGM_Main), 1);
        }

        _hub.ShowOrHideMask(false);
        isHitFinish = true;
    }

    private IEnumerator<Wait> ShowGuaranteed(int count)
    {
        Sounds.FadeTo(Sounds.Entry(Music.G041_BGM_Main), 0);
        _hub.forecastSystem.ShowOnce();
        Sounds.Play(Sound.G041_LSE_GuaranteedWilds);
        txt_wildCount.Set(count);
        _sign.Play();
        yield return GameWait.Seconds(SignTime);
    }
}
