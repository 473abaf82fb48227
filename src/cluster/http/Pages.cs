/*
 * Holds complete HTML pages as constants and hands them out by path through Find, which puts the
 * shared Head before the text of each page. The texts make promises about the program and have to
 * change with it. The help page, for one, gives seven days to take back an account's deletion, in
 * English and in Chinese, and that is the Grace in AccountDeletion.
 */
namespace Kavora.Cluster;

/// <summary>What the client opens in the browser, in both languages.</summary>
internal static class Pages
{
    /// <summary>Where the support chat leads.</summary>
    public const string HelpPath = "/help";

    /// <summary>
    /// The style stands inside the page, so a page needs no second request to look right. Tags such
    /// as html and body are left out, as HTML allows, and the browser adds them. The empty line
    /// before the closing quotes makes the text end in a line break, so that each page's own markup
    /// starts on a new line.
    /// </summary>
    private const string Head = """
        <!doctype html>
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width">
        <title>Kavora</title>
        <style>
          body { max-width: 42rem; margin: 2rem auto; padding: 0 1rem; background: #1B1040; color: #F4ECFF; font: 1.1rem/1.5 sans-serif }
          h1, dt, a { color: #FFC93C; font-weight: bold }
          dd { margin: 0 0 1rem }
        </style>

        """;

    /// <summary>What players ask most. Nobody sits behind these servers, so the page offers no chat.</summary>
    private const string Help = """
        <p><a href="#en">English</a> · <a href="#tw">中文</a></p>
        <section id="en" lang="en">
        <h1>Help</h1>
        <dl>
        <dt>How does a machine pay?
        <dd>Open the menu at the top right of the machine and choose RULES.
        <dt>I have run out of coins.
        <dd>FREE COINS in the lobby has bonuses that come back with time. The shop is a practice store and takes no money.
        <dt>The game was cut off in the middle of a round.
        <dd>Nothing is lost. Enter the same machine again: the round goes on where it stood and is paid once.
        <dt>A machine, a bet or the missions are locked.
        <dd>Each bet brings experience, and new levels open them. The star on the top bar tells what the next level takes.
        <dt>What do the Facebook and Apple buttons do?
        <dd>They connect a practice account that exists on this computer only. Nothing goes to either company.
        <dt>How do I delete my account?
        <dd>Finish any open round, then choose DELETE ACCOUNT in the settings. Sign in again within seven days to keep it.
        <dt>Whom can I write to?
        <dd>This copy plays on servers of its own and has no support desk. Tell whoever gave it to you, with the player ID and version from the settings.
        </dl>
        </section>
        <section id="tw" lang="zh-Hant">
        <h1>使用說明</h1>
        <dl>
        <dt>機台如何派彩？
        <dd>開啟機台右上角的選單，選擇「規則」。
        <dt>我的金幣用完了。
        <dd>大廳的「免費金幣」有定時恢復的獎勵。商店是練習商店，不會收取任何費用。
        <dt>遊戲在一局進行到一半時中斷了。
        <dd>不會有任何損失。再次進入同一台機台，該局會從中斷處繼續，並且只派彩一次。
        <dt>機台、下注額或任務尚未解鎖。
        <dd>每次下注都會獲得經驗，升級後即可解鎖。點選上方的星星可查看下一級的條件。
        <dt>Facebook 與 Apple 按鈕有什麼作用？
        <dd>它們會綁定只存在於這台電腦的練習帳號，不會傳送任何資料給這兩家公司。
        <dt>如何刪除帳號？
        <dd>先完成尚未結束的遊戲，再於設定中選擇「刪除帳號」。七天內重新登入即可保留帳號。
        <dt>我可以聯絡誰？
        <dd>這份遊戲使用自己的伺服器，沒有客服。請將設定中的用戶ID與版本告知提供遊戲給你的人。
        </dl>
        </section>
        """;

    /// <summary>
    /// The ids are targets for links: /legal#TermsOfUse opens the page at its second heading. A
    /// browser keeps the part after # to itself, so Find sees only /legal, and renaming an id
    /// breaks such links without any error here. Each Chinese paragraph repeats the English one
    /// above it, so the two change together.
    /// </summary>
    private const string Legal = """
        <h1 id="PrivacyPolicy">Privacy Policy</h1>
        <p>This copy plays on servers of its own, on this computer. What you play is kept in the program's data folder and goes nowhere else.</p>
        <p lang="zh-Hant">隱私權政策：這份遊戲使用這台電腦上自己的伺服器。遊戲紀錄只保存在程式的資料夾中，不會傳到其他地方。</p>
        <h1 id="TermsOfUse">Terms of Use</h1>
        <p>The game is for fun. Its shop is a practice store and takes no money. Its coins have no value outside of it and are never paid out.</p>
        <p lang="zh-Hant">使用條款：這是一款娛樂遊戲。商店是練習商店，不會收取任何費用；金幣在遊戲之外沒有價值，也無法兌現。</p>
        """;

    /// <summary>
    /// One page serves two purposes, how to get a newer copy and thanks for a rating, so it has to
    /// make sense to a player who comes for either.
    /// </summary>
    private const string Update = """
        <h1>The newest Kavora</h1>
        <p>This copy is built from its sources. Fetch the newest ones and start <code>./play</code> again: it builds what has changed.</p>
        <p>Your coins, your level and your stamps stay in the program's data folder.</p>
        <h1>Thank you for your stars</h1>
        <p>This copy stands in no store that could count them. If you like it, show it to a friend.</p>
        <p lang="zh-Hant">謝謝你的五顆星！這份遊戲沒有在任何商店上架；如果你喜歡，請推薦給朋友。</p>
        """;

    /// <summary>
    /// The match is exact and heeds case: /help gives a page, while /Help and /help/ give null,
    /// which tells the caller that there is none. The parts are constants, so the compiler joins
    /// them and no call builds a string.
    /// </summary>
    public static string? Find(string path) => path switch
    {
        HelpPath => Head + Help,
        "/legal" => Head + Legal,
        "/update" => Head + Update,
        _ => null,
    };
}
