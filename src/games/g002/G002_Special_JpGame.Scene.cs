namespace Kavora.Games.G002;

public sealed partial class G002_Special_JpGame
{
    private const int Coins = 12;
    private const int Columns = 4;
    private const int UprightColumns = 3;

    private static readonly TextLook Caption = new(34, Face.Gold, 6);

    private readonly Node _ground;

    /// <summary>Stands behind the jackpots; the coins come later, over the bars.</summary>
    public G002_Special_JpGame(Node node, SlotTheme theme)
        : base(node)
    {
        _ground = new Node(node, "ground") { Alpha = 0, Active = false }.Fill();
        new Image(new Node(_ground, "sky"), theme.World.Art[theme.Own("sky-free")]) { Hit = true }.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        var caption = _ground.Text("", 0, 0, Caption, fit: 640).Says("g002_pick");
        _ground.OnForm(upright => caption.MoveTo(upright ? 360 : 640, upright ? 280 : 108));
        etWait = new EasingTimer(new Node(node, "wait")) { bIsFinish = true };
    }

    internal void AddCoins(Node screen, SlotTheme theme)
    {
        var field = new Node(screen, "pick-field").Fill();
        for (int i = 0; i < Coins; i++)
        {
            int number = i;
            var place = new Node(field, "coin").Stands(
                new Place(640 + (i % Columns - 1.5f) * 200, 225 + i / Columns * 172, 0, 0),
                new Place(360 + (i % UprightColumns - 1) * 215, 640 + i / UprightColumns * 168, 0, 0));
            var coin = new G002_JpCoin(place, theme) { m_iObjNum = i, m_actOpenedCB = CheckCoinEffect };
            coin.m_btnObj.AddClick(() => CoinBtnMethod(number));
            m_vecJpCoin.Add(coin);
        }
    }

    internal void AddBoard(FeatureBoards boards, G002_SoundSystem sounds)
    {
        var finish = sounds.Entry(G002_SoundSystem.SoundG002.LSE_Quivanne_FeatureFinish);
        _board = boards.Add("jackpot", BoardStyle.Jackpot("bowl-4") with { Sound = finish, LockedFor = 1, Hold = .5f });
    }
}
