using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_CoinCollectBar
{
    private const float Way = 100;

    private readonly MeterView _view;

    public G001_CoinCollectBar(Node screen, SlotTheme theme)
        : this(StageKit.Meter(screen, theme, "treasury-closed", G001_SlotMainGame.Rows), theme)
    {
    }

    private G001_CoinCollectBar(MeterView view, SlotTheme theme)
        : base(view.Node)
    {
        _view = view;
        tfMoveObj = new Node(view.Node, "marker");
        easingMove = new EasingMove(tfMoveObj) { bUseAnchoredPosition3D = true };
        v3PosMax = new Vector3(Way, 0, 0);
        _ = new MeterMotion(view.Fill, this);
        imgMapSymbol = view.Goal;
        btnCoinIntro = new RoundButton(view.Goal.Node, view.Goal);
        btnCoinIntro.AddClick(Btn_CoinCollectIntro);
        var track = view.Fill.Node;
        (ecaCoinBarShine, ecaFrameShine) = (Shine(track, theme, .5f), Shine(track, theme, .3f));
        spaniFeatureOpenEft = OneShotKit.Sweep(track, 0, 6, 900);
        spaniBarMaxEft = OneShotKit.Flash(view.Goal.Node, 71, 71, 420);
        AddHint(view.Node);
        AddIntro(view.Node);
    }

    /// <summary>Where the coins go in.</summary>
    internal Node Start => _view.Start;

    private static EasingColorAlpha Shine(Node track, SlotTheme theme, float height)
    {
        var light = new Node(track, "shine") { AnchorMin = new(0, .5f - height / 2), AnchorMax = new(1, .5f + height / 2) };
        _ = new Image(light, theme.World.Art.White) { Color = Color.Clear, Blend = Blend.Add };
        return new EasingColorAlpha(light);
    }

    private void AddHint(Node on)
    {
        var hint = BarKit.Field(on, 0, 0, 1, 1).Stands(new Place(360, 112, 560, 40), new Place(50, 517, 500, 40));
        hint.TextInside("", new TextLook(22, Face.Gold, 4), 20).Says("slot_meter_low");
        imgCoinHint = hint.Get<Image>()!;
        hint.Alpha = 0;
        ecaHint = new EasingCanvasGroupAlpha(hint) { canvasGroup = hint };
    }

    private void AddIntro(Node on)
    {
        rtCoinIntro = BarKit.Field(on, 0, 0, 1, 1).Stands(new Place(280, 108, 720, 48), new Place(40, 513, 520, 48));
        rtCoinIntro.TextInside("", new TextLook(24, Face.Gold, 4), 22).Says("g001_meter");
        rtCoinIntro.Scale = new Vector2(1, 0);
        esCoinIntro = new EasingScale(rtCoinIntro);
    }
}
