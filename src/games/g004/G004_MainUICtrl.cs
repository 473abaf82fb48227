using System.Numerics;

namespace Kavora.Games.G004;

/// <summary>Dresses the screen for the base game, the wheels or the falling tokens.</summary>
public sealed class G004_MainUICtrl(Node node, SlotStage stage, G004_GameManager hub) : Component(node)
{
    public enum GameState
    {
        BaseGame = 0,
        WheelBonus = 1,
        PickGame = 2,
    }

    /// <summary>Meter and figure.</summary>
    public required Node BaseGroup { get; init; }

    public required Node jpBar { get; init; }

    public required G004_ShakeEffect shakeEfx { get; init; }

    public void SwiftBG(GameState type)
    {
        bool isBase = type == GameState.BaseGame;
        stage.GoTo(type == GameState.WheelBonus ? Gs.EnumGameType.GameWheel : Gs.EnumGameType.GameBase);
        stage.ShowSky(isBase ? "sky" : "sky-free");
        stage.View.Node.Visible = BaseGroup.Visible = isBase;
        jpBar.Visible = type != GameState.PickGame;
        hub.m_rtBarBottomGame.Shift = (type == GameState.WheelBonus ? hub.m_v3BarBottomPosJp : hub.m_v3BarBottomPosOri).AsVector2();
        hub.pickGame.Show(type == GameState.PickGame);
    }
}
