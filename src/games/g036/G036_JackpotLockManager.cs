using System.Numerics;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The three jackpots, which the higher bets of a tournament open.</summary>
public sealed class G036_JackpotLockManager
{
    /// <summary>From the smallest on, each with the lowest bet that opens it.</summary>
    public static readonly IReadOnlyList<(string Name, int FromBet)> Jackpots = [("MINOR", 1), ("MAJOR", 3), ("GRAND", 4)];

    private readonly G036_GameManager _hub;
    private readonly (Node Bar, Node Lock)[] listJpGroup;

    internal G036_JackpotLockManager(Node screen, G036_GameManager hub)
    {
        _hub = hub;
        Label[] amounts =
        [
            .. JackpotKit.At(
                screen,
                (new(1018, 96, 256, 54), new(6, 116, 252, 54)),
                (new(1018, 154, 256, 54), new(260, 116, 232, 54)),
                (new(1018, 212, 256, 54), new(494, 116, 220, 54))).Reverse(),
        ];
        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. amounts.Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        listJpGroup = [.. amounts.Select(amount => amount.Node.Parent!).Select(bar => (bar, AddLock(bar)))];
    }

    /// <summary>Locks and unlocks by the place of a bet among the five.</summary>
    public void CheckJackpotBarState(int iBetIndexUse, bool isSilent)
    {
        foreach (var ((bar, padlock), (_, fromBet)) in listJpGroup.Zip(Jackpots))
        {
            bool isLocked = iBetIndexUse < fromBet;
            if (padlock.Active == isLocked)
            {
                continue;
            }

            padlock.Active = isLocked;
            bar.FindAll<Visual>(true).Where(part => !part.Node.Is(padlock)).ToList().ForEach(part => part.Color = isLocked ? Color.Hex(0x8A84A0) : Color.White);
            bar.Bump(1.15f);
            if (!isSilent)
            {
                _hub.soundSystem.Play(isLocked ? Sound.G036_G019_SE_Jplock : Sound.G036_G019_SE_JPUnlock);
            }
        }
    }

    /// <summary>This jackpot is about to be won.</summary>
    public void Award(string name) => listJpGroup.ElementAtOrDefault(IndexOf(name)).Bar?.Pulse(1.1f, .5f);

    /// <summary>It was collected, and grows from its start again.</summary>
    public void Restart(string name)
    {
        if (IndexOf(name) is >= 0 and int type)
        {
            listJpGroup[type].Bar.Calm();
            _hub.gameJpManager!.SetJpNumByType(type);
        }
    }

    private static int IndexOf(string name) => JackpotNames.IndexOf(name) - 1;

    private static Node AddLock(Node bar)
    {
        var padlock = BadgeKit.Lock(bar, 0, 0, 38).Node;
        padlock.AnchorMin = padlock.AnchorMax = new Vector2(.68f, .5f);
        padlock.Position = Vector2.Zero;
        padlock.Active = false;
        return padlock;
    }
}
