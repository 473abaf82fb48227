using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>Three blocks of ice that hold further spins. The server has chosen already; the pick only says in which block its number lies.</summary>
public sealed class IceChoice : Component
{
    private const float Size = 200;
    private const float StepTime = .3f;
    private const float Missed = .55f;

    private readonly G010_GameManager _hub;
    private readonly Node _panel;
    private readonly (Button Ice, Label Number, Particles Burst)[] _blocks;
    private int? _picked;

    internal IceChoice(Node node, SlotTheme theme, G010_GameManager hub)
        : base(node)
    {
        _hub = hub;
        PanelKit.Dim(new Node(node, "dark"));
        _panel = node.Box("panel", 0, 0, 1, 1).Stands(new Place(220, 80, 840, 520), new Place(0, 380, 840, 520, 720 / 840f));
        EffectKit.WinBeams(_panel, 420, 280, 1300, .55f);
        _panel.Bar("kit/panel-nineslice", 40, 70, 760, 420);
        PanelKit.Ribbon(_panel, "", 100, 0, 640).Says("g010_select");
        _panel.Text("", 420, 416, Looks.Name with { Size = 36, Edge = -1 }, fit: 640).Says("g010_select_text");
        _blocks = [.. Enumerable.Range(0, 3).Select(block => AddBlock(theme, block))];
        node.Active = false;
    }

    /// <summary>Asks the server and the player, shows what was won and what was missed, and closes.</summary>
    public IEnumerator<Wait> Play()
    {
        Open();
        _hub.gameNetworkBase.SendSpinRequest(_hub.barBottomGame.m_iBetRangeUse);
        yield return Wait.Until(() => _picked is not null && _hub.gameNetworkBase.bReceiveSpinResponse);
        Reveal(_picked!.Value, _hub.gameData.extraInfo.SelectGame);
        yield return 3;
        World.Tweens.Stretch(_panel, Vector2.Zero, StepTime).Eased(Ease.In);
        yield return StepTime;
        Node.Active = false;
    }

    private (Button Ice, Label Number, Particles Burst) AddBlock(SlotTheme theme, int block)
    {
        float x = 90 + block * 230;
        var ice = ButtonKit.Round(_panel, theme.Own("ice"), x, 160, Size, () => Pick(block), carriesOn: true);
        var shards = new ParticleLook
        {
            Picture = theme.Own("ice-shard"),
            Burst = 26,
            PerSecond = 0,
            Size = new Vector2(30, 76),
            Speed = new Vector2(160, 460),
            Gravity = new Vector2(0, -900),
            Spin = 6,
            Area = new Vector2(Size / 2),
        };
        var burst = new Particles(_panel.Box("shards", x + Size / 2, 260, 0, 0), shards, playsAtOnce: false);
        return (ice, _panel.Text("", x + Size / 2, 260, Looks.BigReward), burst);
    }

    private void Open()
    {
        _picked = null;
        foreach (var (ice, number, _) in _blocks)
        {
            ice.Node.Active = ice.Interactable = true;
            number.Text = "";
        }

        Node.Active = true;
        _panel.Stretch = Vector2.Zero;
        World.Tweens.Stretch(_panel, Vector2.One, StepTime).Eased(Ease.OutBack);
    }

    private void Pick(int block)
    {
        _picked = block;
        _hub.soundSystem.Play(G010_SoundSystem.SE.G010_SE_TitanexAddGames);
        Array.ForEach(_blocks, one => one.Ice.Interactable = false);
    }

    private void Reveal(int picked, Gs.SelectGame offer)
    {
        var numbers = offer.Items.Where((_, place) => place != offer.Selections[0]).ToList();
        numbers.Insert(picked, offer.Items[offer.Selections[0]]);
        foreach (var (block, (_, number, _)) in _blocks.Index())
        {
            number.Text = "+" + numbers[block];
            number.Node.Alpha = block == picked ? 1 : Missed;
        }

        _blocks[picked].Ice.Node.Active = false;
        _blocks[picked].Number.Node.Bump(2, .5f);
        _blocks[picked].Burst.Play();
    }
}
