/*
 * Carries one amount to the win field and shows it there. Fly places this node on the field,
 * throws the drop at it, waits, and then starts the splash and the rising amount. It ends at the
 * arrival while the amount plays on for a second, so a caller may go on meanwhile; the next
 * arrival overwrites the same label.
 */
using System.Numerics;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>The drop of honey that carries a cell's coins or the jackpot to the win field. Its amount rises from there for a second.</summary>
public sealed class G042_JackPotObjFlyAni : Component
{
    /// <summary>
    /// The throw is not given this time, so changing it alone moves the splash away from the moment
    /// the drop lands.
    /// </summary>
    private const float FlyTime = .5f;
    private const float Stays = 1;

    private readonly SlotTheme _theme;
    private readonly OneShot _particleSystemCtrlHoneyHit;
    private readonly OneShot _told;
    private readonly Label _word;
    private readonly Label _amount;

    internal G042_JackPotObjFlyAni(Node node, G042_GameManager hub, SlotTheme theme) : base(node)
    {
        (Hub, _theme) = (hub, theme);
        _particleSystemCtrlHoneyHit = HoneyKit.Splash(node, theme, 170);
        var told = new Node(node, "told");
        _word = told.Text("", 0, -150, new TextLook(64), fit: 420).Says("slot_jackpot");
        _amount = told.Text("", 0, -84, new TextLook(60, Face.Gold), fit: 420);
        _told = new OneShot(told, new Clip(
            "told",
            Stays,
            false,
            new Track("", Moves.Scale, (0, .4f), (.2f, 1, Ease.OutBack)),
            new Track("", Moves.Y, (0, 0), (Stays, 30)),
            new Track("", Moves.Alpha, (Stays - .2f, 1), (Stays, 0))));
    }

    private G042_GameManager Hub { get; }

    /// <summary>The drop flies to the win field; over when it arrives.</summary>
    public IEnumerator<Wait> Fly(Node from, decimal coins, bool isJackpot)
    {
        // Set for each flight, as the splash and the amount hang on this node and must follow the
        // field if it has moved.
        Node.WorldPosition = Hub.barBottomGame.m_unaTotalWin.Node.WorldPosition;
        Hub.soundSystem.Play(Sound.G042_G021_SE_Statistic_Fly);
        HoneyKit.Throw(Node, _theme, from, Node, isJackpot ? 170 : 84);
        yield return FlyTime;
        Hub.soundSystem.Play(Sound.G042_G021_SE_Statistic_Score);
        _particleSystemCtrlHoneyHit.Play();
        _word.Enabled = isJackpot;
        // The stretch is on the label and the clip scales its parent, so the two multiply and the
        // clip does not undo it.
        _amount.Node.Stretch = new Vector2(isJackpot ? 1.2f : .8f);
        _amount.Set(coins);
        _told.Play();
    }
}
