/*
 * Animates a payout as a row of coins flying to the top bar. ShowCoin starts the Fly task, which
 * launches the coins one after another on a canvas of its own, and the first coin to land triggers
 * Pay. The finished callback comes last, after the canvas is gone. The public flight fields
 * describe the latest ShowCoin call, so overlapping flights overwrite each other's values.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>Coins that fly to the player's balance. The amount is added once, when the first of them arrives.</summary>
public partial class CoinCollectSystem(Node node) : Component(node)
{
    private const int Order = 900;
    private const float BetweenCoins = .05f;

    public int iCoinTotalCount = 30;

    /// <summary>Seconds that a coin of the present flight takes.</summary>
    public float fCurrentCoinFlyTime = .8f;

    /// <summary>All coins of the present flight are on their way.</summary>
    public bool bCreatedCoinOver = true;

    /// <summary>
    /// The lobby's bar wins while it exists; the result can be null or destroyed, so callers test
    /// for both.
    /// </summary>
    private static BarTopCommon? Bar => BarTopLobby.Instance.Exists() ? BarTopLobby.Instance : BarTopGame.Instance;

    /// <summary>Flies coins from a place of the world to the top bar.</summary>
    public void ShowCoin(Vector2 start, decimal addMoney, Action? finished = null, float maxHeight = 1, float height = -1, float time = .8f, bool goldEffect = false, int coinNum = -1, bool upFront = true)
    {
        fCurrentCoinFlyTime = time;
        bCreatedCoinOver = false;
        // A coinNum below 1 means the default count, which must itself be at least 1 because the
        // first coin carries the payment.
        Run(Fly(start, addMoney, finished, time, coinNum < 1 ? iCoinTotalCount : coinNum));
    }

    private IEnumerator<Wait> Fly(Vector2 start, decimal amount, Action? finished, float seconds, int count)
    {
        var canvas = World.NewCanvas("flying-coins", World.Scenes.Lasting);
        canvas.Order = Order;
        canvas.Attach();
        try
        {
            for (int i = 0; i < count; i++)
            {
                Launch(canvas, start, seconds, i == 0 ? () => Pay(amount, seconds) : null);
                yield return BetweenCoins;
            }

            bCreatedCoinOver = true;
            // The extra half second lets the last coin land before the canvas goes. With 30 coins
            // and .8 seconds, launching takes 1.5 seconds and this wait 1.3, so finished runs
            // after about 2.8.
            yield return seconds + .5f;
        }
        finally
        {
            bCreatedCoinOver = true;
            canvas.Destroy();
        }

        finished?.Invoke();
    }

    private void Launch(Node canvas, Vector2 start, float seconds, Action? arrived)
    {
        var coin = new Image(new Node(canvas, "coin") { SizeDelta = new Vector2(46) }, World.Art["kit/coin"]).Node;
        coin.WorldPosition = start;
        // Without a usable bar the coin stays at its start, yet the tween still completes and the
        // payment is made.
        var target = Bar is { Destroyed: false } bar ? bar.playerCoinNumText.CoinIconTransform.WorldPosition : start;
        // This is the flight direction turned by 90 degrees and scaled at random, and the sine
        // below makes it zero at both ends. From (0,0) to (100,0) a coin strays at most 25
        // sideways, halfway along.
        var side = new Vector2(start.Y - target.Y, target.X - start.X) * World.Random.Range(-.25f, .25f);
        World.Tweens.To(() => 0f, part => coin.WorldPosition = Vector2.Lerp(start, target, part) + side * MathF.Sin(part * MathF.PI), 1, seconds, coin)
            .Eased(Ease.InOut)
            .OnComplete(() =>
            {
                arrived?.Invoke();
                coin.Active = false;
            });
    }

    private static void Pay(decimal amount, float seconds)
    {
        // The bar is looked up again because it may have changed during the flight. Only one
        // branch runs, so the amount is not added twice.
        if (Bar is { Destroyed: false } bar)
        {
            bar.AddUserMoneyAnimation(amount, seconds);
        }
        else
        {
            PlayerData.Instance.MoneyNum += amount;
        }
    }
}
