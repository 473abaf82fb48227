using System.Numerics;

namespace Kavora.Client;

/// <summary>A row of lights over the reels, one for each time that free games were won. Below a bet it is locked, and a press raises the bet.</summary>
public class LightMeter : Component
{
    private const float Width = 924;
    private const float UprightWidth = 704;
    private const float Height = 42;
    private const float GoalWidth = 190;
    private const float FadeTime = .3f;

    /// <summary>The bet is too low.</summary>
    public bool bCoinHintIsShow;

    private readonly MatchMainGame _game;
    private readonly Node _row;
    private readonly Node[] _lights;
    private readonly Node _lock;
    private readonly Label _cover;

    /// <param name="lit">The picture of a light; <paramref name="dark"/> that of its place, without one the same in grey.</param>
    /// <param name="goal">Key of what the last light wins.</param>
    public LightMeter(SlotStage stage, MatchMainGame game, int count, string lit, string? dark, string goal, float size)
        : base(BarKit.Field(stage.Screen, 0, 0, Width, Height))
    {
        _game = game;
        Node.Name = "meter";
        Node.Stands(new Place(178, 111, Width, Height), new Place(8, stage.View.Upright.Top - Height, UprightWidth, Height));
        _row = new Node(Node, "lights").Fill();
        _lights = [.. Enumerable.Range(0, count).Select(light => AddLight(stage.Theme, (light + .5f) / count, lit, dark, size))];
        var name = _row.Text("", 0, 0, new TextLook(21, Face.Gold, 4), fit: GoalWidth - 24).Says(goal);
        Node.OnForm(upright => name.MoveTo((upright ? UprightWidth : Width) - GoalWidth / 2 - 4, Height / 2));
        _cover = Node.TextInside("", new TextLook(26, Face.Gold, 5), 20);
        _lock = AddLock();
    }

    /// <summary>The lowest bet that fills the meter.</summary>
    protected virtual decimal LeastBet => ((GameHub)_game.slotGameManager).Data.FeatureBets is [var least, ..] ? least : decimal.MaxValue;

    /// <summary>Shows a count; lights that are new can flare up.</summary>
    public void SetLightMap(int count, bool flares = false)
    {
        foreach (var (at, light) in _lights.Index())
        {
            if (flares && at < count && !light.Active)
            {
                light.Bump(3, .7f);
            }

            light.Active = at < count;
        }
    }

    /// <summary>While free games run, their name stands in place of the lights.</summary>
    public void Cover(string? key)
    {
        _cover.Text = key is null ? "" : Wording.Of(key);
        _row.Active = key is null;
        _lock.Active = key is null && bCoinHintIsShow;
    }

    public void Follow(decimal bet, bool isFirst)
    {
        bool isLocked = bet < LeastBet;
        if (isLocked == bCoinHintIsShow)
        {
            return;
        }

        bCoinHintIsShow = isLocked;
        if (!isFirst)
        {
            (isLocked ? _game.cues.MeterLocks : _game.cues.MeterOpens).Play();
        }

        World.Tweens.Kill(_lock);
        _lock.Active = _row.Active;
        World.Tweens.Fade(_lock, isLocked ? 1 : 0, isFirst ? 0 : FadeTime).OnComplete(() => _lock.Active &= isLocked);
    }

    /// <summary>A light that wins something is larger than the others.</summary>
    protected void Emphasise(int light) => _lights[light].Parent!.Scale = new Vector2(1.45f);

    private Node AddLight(SlotTheme theme, float part, string lit, string? dark, float size)
    {
        var place = new Node(_row, "place");
        place.OnForm(upright => place.At(14 + part * ((upright ? UprightWidth : Width) - GoalWidth - 14), Height / 2, 0, 0));
        new FittedImage(place.Box("dark", -size / 2, -size / 2, size, size), World.Art[theme.Own(dark ?? lit)]).Color = dark is null ? new Color(.42f, .4f, .62f) : Color.White;
        var light = new FittedImage(place.Box("lit", -size / 2, -size / 2, size, size), World.Art[theme.Own(lit)]).Node;
        light.Active = false;
        return light;
    }

    private Node AddLock()
    {
        var cover = LowBetSign.Cover(Node, Width, Height).Fill();
        cover.Name = "unlock";
        new Button(cover, cover.Get<Image>()).AddClick(() => _game.RaiseBet(LeastBet));
        cover.Alpha = 0;
        return cover;
    }
}
