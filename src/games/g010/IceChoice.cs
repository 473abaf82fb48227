/*
 * Runs one pick among three blocks as a coroutine. Play opens the board, sends the step and waits
 * until both the player's press and the server's answer are there, then reveals the numbers and
 * shrinks the board away. The buttons and the coroutine meet only in _picked, which Pick writes
 * and Play polls. The node is active only from Open until the closing tween has ended.
 */
using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>Three blocks of ice that hold further spins. The server has chosen already; the pick only says in which block its number lies.</summary>
public sealed class IceChoice : Component
{
    private const float Size = 200;
    private const float Apart = 250;
    private const float Height = 172;
    private const float StepTime = .3f;
    private const float Missed = .55f;

    private readonly G010_GameManager _hub;
    private readonly Node _dark;
    private readonly Node _place;
    private readonly Node _panel;
    private readonly Label _words;
    private readonly IceBlock[] _blocks;
    /// <summary>
    /// Null until a block is pressed in the current round, which is what Play waits on.
    /// </summary>
    private int? _picked;

    internal IceChoice(Node node, SlotTheme theme, G010_GameManager hub)
        : base(node)
    {
        _hub = hub;
        PanelKit.Dim(_dark = new Node(node, "dark"), .75f);
        _place = node.Box("place", 0, 0, 0, 0).Stands(new Place(190, 236, 900, 380), new Place(27, 430, 900, 380, .74f));
        _panel = _place.Box("panel", 0, 0, 900, 380);
        FeatureKit.Guest(new NoticeBoard(_panel, theme, theme.Guest("moon-red"), "g010_select").Stand(), theme.Guest("bat"));
        _blocks = [.. Enumerable.Range(0, 3).Select(block => AddBlock(theme, block))];
        _words = _panel.Text("", 450, 308, Looks.Name with { Size = 36, Edge = -1 }, fit: 640);
        node.Active = false;
    }

    /// <summary>Asks the server and the player, shows what was won and what was missed, and begins to close.</summary>
    public IEnumerator<Wait> Play()
    {
        Open();
        // Sent before the player has picked, so the answer may come before or after the press; the
        // wait below needs both, in either order.
        _hub.gameNetworkBase.SendStep();
        yield return Wait.Until(() => _picked is not null && _hub.gameNetworkBase.bReceiveSpinResponse);
        Reveal(_picked!.Value, _hub.gameData.extraInfo.SelectGame);
        yield return 3;
        World.Tweens.Fade(_dark, 0, StepTime);
        // The coroutine ends once these tweens have started, so the node stays active for StepTime
        // longer and is switched off by the callback.
        World.Tweens.Stretch(_place, Vector2.Zero, StepTime).Eased(Ease.In).OnComplete(() => Node.Active = false);
    }

    private IceBlock AddBlock(SlotTheme theme, int block)
    {
        // The middle block is centred on 450, half the panel's width of 900, which puts the three
        // centres at 200, 450 and 700. The box has no size, so the ice is shifted by half of its
        // own size to lie around that point.
        var place = _panel.Box("block", 450 + (block - 1) * Apart, Height, 0, 0);
        var light = EffectKit.WinShine(place, 0, 0, 340);
        var ice = ButtonKit.Round(place, theme.Own("ice"), -Size / 2, -Size / 2, Size, () => Pick(block), carriesOn: true);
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
        var burst = new Particles(new Node(place, "shards"), shards, playsAtOnce: false);
        return new IceBlock(light, ice, place.Text("", 0, 0, Looks.BigReward), burst);
    }

    private void Open()
    {
        // The same object serves each round: a pick left from the last one would end the player's
        // half of the wait at once.
        _picked = null;
        foreach (var block in _blocks)
        {
            (block.Light.Active, block.Ice.Node.Active, block.Ice.Interactable, block.Number.Text) = (false, true, true, "");
        }

        _words.Says("g010_select_text");
        (_place.Stretch, _dark.Alpha, Node.Active) = (Vector2.One, 0, true);
        World.Tweens.Fade(_dark, 1, StepTime);
    }

    private void Pick(int block)
    {
        _picked = block;
        _hub.soundSystem.Play(G010_SoundSystem.SE.G010_SE_TitanexAddGames);
        // The first press locks all three blocks, so no later press can change _picked before the
        // reveal.
        Array.ForEach(_blocks, one => one.Ice.Interactable = false);
    }

    private void Reveal(int picked, Gs.SelectGame offer)
    {
        // The selection is an index into Items, not the number itself, and has nothing to do with
        // which block was pressed.
        string won = offer.Items[offer.Selections[0]];
        var numbers = offer.Items.Where((_, place) => place != offer.Selections[0]).ToList();
        // The won number is put where the player pressed and the others fill the remaining blocks
        // in their order. With items 5, 10, 20, selection 2 and block 0 pressed, the blocks read
        // 20, 5, 10. At least three items are needed, as each block reads one.
        numbers.Insert(picked, won);
        foreach (var (place, block) in _blocks.Index())
        {
            block.Number.Text = "+" + numbers[place];
            block.Number.Node.Alpha = place == picked ? 1 : Missed;
        }

        var (light, ice, number, burst) = _blocks[picked];
        // Only the picked ice goes; the other two blocks keep theirs and show their numbers
        // faintly.
        ice.Node.Active = false;
        light.PopIn();
        number.Node.Bump(2, .5f);
        burst.Play();
        // Items are text, so the singular wording is chosen by comparing with "1".
        _words.Says(won == "1" ? "g010_select_won_one" : "g010_select_won", won);
        _words.Node.Bump();
    }

    /// <param name="Light">Shines behind the number that is won.</param>
    private sealed record IceBlock(Node Light, Button Ice, Label Number, Particles Burst);
}
