using System.Numerics;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>Dresses the screen for the base game, the wheels, the falling tokens or the banks.</summary>
public sealed class G004_MainUICtrl(Node node, SlotStage stage, G004_GameManager hub) : Component(node)
{
    /// <summary>The house of the banks.</summary>
    public const string Bank = "bank";

    private const float BarSlides = .3f;

    public enum GameState
    {
        BaseGame = 0,
        WheelBonus = 1,
        PickGame = 2,
        MoneyBank = 3,
    }

    public required G004_ShakeEffect shakeEfx { get; init; }

    /// <summary>The way into a game's house.</summary>
    public SceneCover PassageTo(GameState type) => stage.PassageTo(HouseNameOf(type)!);

    /// <summary>The way to the leaves, or from there home; wheels and banks are heard on it in their own ways. A silent one takes no time.</summary>
    public SceneCover PassageOfPicks(Sound? heard = null)
    {
        var way = stage.PassageTo(SlotStage.Pick);
        way.Heard = heard is { } sound ? [(0, sound.ToString())] : [];
        way.Lasts = heard is null ? new WayTime(0) : stage.HouseOf(SlotStage.Pick).List.Lasts;
        return way;
    }

    public void SwiftBG(GameState type)
    {
        stage.GoTo(HouseNameOf(type));
        SlideBar(type == GameState.WheelBonus ? hub.m_v3BarBottomPosJp : hub.m_v3BarBottomPosOri);
    }

    /// <summary>After the wheels the lower bar is back before the gate has shut: nothing else stands below that.</summary>
    public void RaiseBar() => SlideBar(hub.m_v3BarBottomPosOri);

    private void SlideBar(Vector3 to) => World.Tweens.Shift(hub.m_rtBarBottomGame, to.AsVector2(), BarSlides).Eased(Ease.InOut);

    private static string? HouseNameOf(GameState type) => type switch
    {
        GameState.WheelBonus => SlotStage.Wheel,
        GameState.PickGame => SlotStage.Pick,
        GameState.MoneyBank => Bank,
        _ => null,
    };
}
