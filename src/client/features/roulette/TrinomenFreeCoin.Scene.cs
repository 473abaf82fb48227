/*
 * Builds the whole scene in the constructor and wires its controls to the methods that run the
 * game. The three wheels share Btn_Spin, and both pay panels share Btn_Buy. Closing the premium
 * panel leads to the boost panel, whose own close ends the game. The panels begin inactive and are
 * opened later.
 */
namespace Kavora.Client;

public sealed partial class TrinomenFreeCoin : BaseUI
{
    /// <summary>The game, unseen until the title has gone.</summary>
    private readonly Node _game;
    private readonly WheelsTally _tally;

    public TrinomenFreeCoin(Node node)
        : base(node)
    {
        node.Fill();
        pauseBGInGame = true;
        m_Background = GroundKit.Stage(node);
        m_BackgroundSpriteList = GroundKit.Pictures(World);
        m_SoundSys_Trinomen = new SoundSys_Trinomen(new Node(node, "sounds"));
        _game = new Node(node, "game") { Alpha = 0 }.Fill();
        PageKit.Turns(_game);
        // The wheels are handed the sound system, so it has to be made before them.
        m_ThreeRoulettePanel = new TrinomenThreeRoulettePanel(new Node(_game, "roulettes"), m_SoundSys_Trinomen, Btn_Spin);
        _tally = new WheelsTally(_game);
        btnIcon_I = ButtonKit.Round(_game, "kit/info", 1196, 18, 64, BtnHint);
        btnIcon_I.Node.Stands(new Place(1196, 18, 64, 64), new Place(640, 18, 64, 64));
        btnIcon_I.Node.Name = nameof(BtnHint);
        m_TrinomenTransition = new TrinomenTransition(new Node(node, "transition").Fill());
        imgCoverDark = new NightCover(node);
        m_PayPremiumWindow = new TrinomenPayPremiumPanel(new Node(node, "premium") { Active = false }.Fill(), Btn_Buy, Btn_Play, Btn_Close);
        // The same button as the premium panel's, kept here so that it can be blocked and freed
        // together with the boost panel's.
        BuyButton = m_PayPremiumWindow.btnBuy;
        m_PayBoostWindow = new TrinomenPayBoostPanel(new Node(node, "boost") { Active = false }.Fill(), Btn_Buy, Btn_YouDontWantMiss_Close);
        // The panel closes through BtnHint too, so the info button and the panel toggle the same
        // state and the cover follows both.
        m_TrinomenRulePanel = new TrinomenRulePanel(new Node(node, "rules") { Active = false }.Fill(), BtnHint);
        m_EasingTimer = new EasingTimer(new Node(node, "timer")) { actType = GamePauseSystem.ActType.HighestLevel };
    }
}
