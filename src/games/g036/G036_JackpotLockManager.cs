using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The three jackpots, which the higher bets of a tournament open.</summary>
public sealed class G036_JackpotLockManager
{
    private const int JP_SEGMENT_MINOR = 1;
    private const int JP_SEGMENT_MAJOR = 3;
    private const int JP_SEGMENT_GRAND = 4;

    /// <summary>From the smallest on, each with the lowest bet that opens it.</summary>
    public static readonly IReadOnlyList<(string Name, int FromBet)> Jackpots =
        [("MINOR", JP_SEGMENT_MINOR), ("MAJOR", JP_SEGMENT_MAJOR), ("GRAND", JP_SEGMENT_GRAND)];

    private static readonly (Place Wide, Place Upright)[] Places =
    [
        (new(1018, 96, 256, 54), new(16, 118, 246, 54)),
        (new(1018, 154, 256, 54), new(268, 118, 228, 54)),
        (new(1018, 212, 256, 54), new(502, 118, 212, 54)),
    ];

    private readonly G036_JackpotLock[] _listJpGroup;
    private readonly Node[] _bars;
    private bool _isInNest;

    internal G036_JackpotLockManager(Node screen, G036_GameManager hub)
    {
        Hub = hub;
        Label[] amounts = [.. JackpotKit.At(screen, Places).Reverse()];
        hub.gameJpManager = new SlotGameJpManager(new Node(screen, "jackpot-manager"))
        {
            list_JpNumAni = [.. amounts.Select(amount => new NumberAnimation_GameJp_UGUI(amount.Node))],
        };
        _bars = [.. amounts.Select(amount => amount.Node.Parent!).Reverse()];
        _listJpGroup = [.. amounts.Select(amount => new G036_JackpotLock(amount.Node.Parent!))];
        for (int row = 0; row < _bars.Length; row++)
        {
            int place = row;
            _bars[row].OnForm(isUpright => Arrange(place, isUpright));
        }
    }

    private G036_GameManager Hub { get; }

    /// <summary>Beside the nest the hatchling has the right side, and they hang close together above him.</summary>
    public void MakeRoom(bool isInNest)
    {
        _isInNest = isInNest;
        for (int row = 0; row < _bars.Length; row++)
        {
            Arrange(row, _bars[row].World.Screen.Upright);
        }
    }

    /// <summary>Locks and unlocks by the place of a bet among the five. What a player finds when he enters makes no sound.</summary>
    public void CheckJackpotBarState(int iBetIndexUse)
    {
        foreach (var (jackpot, (_, fromBet)) in _listJpGroup.Zip(Jackpots))
        {
            bool isLocked = iBetIndexUse < fromBet;
            if ((isLocked ? jackpot.ShowLock() : jackpot.ShowUnLock()) && !Hub.mainGame.bIsFristInGame)
            {
                Hub.soundSystem.Play(isLocked ? Sound.G036_G019_SE_Jplock : Sound.G036_G019_SE_JPUnlock);
            }
        }
    }

    /// <summary>This jackpot is about to be won: its bar stands on what it pays.</summary>
    public void Award(string name, decimal prize)
    {
        if (IndexOf(name) is >= 0 and int type)
        {
            _listJpGroup[type].Award();
            Hub.gameJpManager!.StandOn(type, prize);
        }
    }

    public void Standby(string name)
    {
        if (IndexOf(name) is >= 0 and int type)
        {
            _listJpGroup[type].Standby();
        }
    }

    private void Arrange(int row, bool isUpright)
    {
        var (wide, upright) = Places[row];
        _bars[row].Put(isUpright ? upright : _isInNest ? wide with { X = 1043.6f, Y = 60.7f + 50 * row, Scale = .9f } : wide);
    }

    private static int IndexOf(string name) => JackpotNames.IndexOf(name) - 1;
}
