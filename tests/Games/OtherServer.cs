using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Kavora.Tests.Games;

/// <summary>
/// A game server that plays as ours does and words its replies differently: each entry, spin and collect reply is changed on its way to the client.
/// Fields are named as in the protocol, with spaces between them.
/// </summary>
public sealed class OtherServer
{
    /// <summary>What replies hold that the round of every machine does not read.</summary>
    private const string Unread = "curr_bet_round_id is_continue is_finish player_on_bet_coins progress_win_table "
        + "bg_screen_child_list curr_reel_screen_remove_table remove_combo is_remove_end curr_screen_fast_rapid curr_hit_list screen_hit_list "
        + "symbol_collect_list section_tbl curr_scr_collect_sym_tbl";

    private static readonly string[] JackpotAmounts = ["jp_each_prize", "jp_base_each_prize", "jp_rand_each_prize"];

    private readonly List<Action<IMessage>> _changes = [];
    private readonly Dictionary<Type, IMessage> _lastSent = [];

    private int _games;

    /// <summary>False as long as every reply has come out as it went in, so that nothing is proved.</summary>
    public bool HasDiffered { get; private set; }

    /// <summary>The server leaves so much standing, or tells so little, that a machine may want to collect what was paid before.</summary>
    public bool MayRefuse { get; init; }

    /// <summary>Sends no more than the common round needs, and no zero. <see cref="Keeps"/> and <see cref="Omits"/> pare the machine's own record down.</summary>
    /// <param name="besides">Fields of the replies that this machine reads as well.</param>
    /// <param name="mayRefuse">See <see cref="MayRefuse"/>.</param>
    public static OtherServer Barest(string besides = "", bool mayRefuse = false)
    {
        var unread = Names(Unread).Except(Names(besides)).ToList();
        var all = new MessageSearch(static _ => true);
        var server = new OtherServer { MayRefuse = mayRefuse };
        server._changes.Add(reply =>
        {
            var round = reply is Gs.APIEntryResponse { ReconnectInfo: { } saved } ? saved : reply;
            unread.ForEach(name => round.Descriptor.FindFieldByName(name)?.Accessor.Clear(round));
            all.In(reply).ForEach(LeaveOutZeros);
        });
        return server;
    }

    /// <summary>Never takes a record out of the machine's own, <typeparamref name="T"/>: see <see cref="LeavesStanding"/>.</summary>
    /// <param name="besides">Texts, numbers and lists that stay as well.</param>
    /// <param name="except">Records whose mere presence tells the client something.</param>
    public static OtherServer Careless<T>(string besides = "", string except = "")
        where T : class, IMessage<T>, new()
    {
        var records = new T().Descriptor.Fields.InDeclarationOrder().Where(IsRecord).Except(Fields<T>(except));
        return new OtherServer().LeavesStanding<T>(string.Join(' ', records.Select(field => field.Name).Append(besides)));
    }

    /// <summary>
    /// Leaves out what no machine may need, or sends more than any does: in one game there are no strips, nothing of the player and no round at rest,
    /// in the next there is one strip too many.
    /// </summary>
    public static OtherServer Liberal()
    {
        var withJackpots = new MessageSearch(static kind => JackpotAmounts.Any(name => kind.FindFieldByName(name) is not null));
        var server = new OtherServer();
        server._changes.Add(reply => withJackpots.In(reply)
            .SelectMany(message => JackpotAmounts.Select(name => message.Descriptor.FindFieldByName(name)?.Accessor.GetValue(message)))
            .OfType<IList>()
            .Where(amounts => amounts.Count > 0)
            .ToList()
            .ForEach(amounts => amounts.Add("1")));
        return server
            .Changes<Gs.ReelTapeTable>(strips => strips.Tapes.Add(strips.Tapes.Take(1)))
            .Changes<Gs.APIEntryResponse>(entry =>
            {
                bool isFresh = entry is
                {
                    CurrGame: Gs.EnumGameType.GameBase,
                    NextGame: Gs.EnumGameType.GameBase,
                    ReconnectInfo: { CollectGame: Gs.EnumCollectGameType.CollectNone, G036ExtraInfo: null },
                };
                entry.NextGame = isFresh ? Gs.EnumGameType.GameNone : entry.NextGame;
                if (server.IsSparse)
                {
                    entry.ReconnectInfo.LastFeatureBetRecord.Clear();
                    (entry.NextReelTapeTable, entry.ReconnectInfo) = (null, isFresh ? null : entry.ReconnectInfo);
                }
            })
            .Changes<Gs.APISpinResponse>(reply =>
            {
                // A rise must be told. In a tournament, which lives in its record, a reply without player data is no spin.
                reply.NextGame = reply.NextGame == Gs.EnumGameType.GameBase ? Gs.EnumGameType.GameNone : reply.NextGame;
                bool mustTell = reply.G036ExtraInfo is not null || reply.PlayerUpdate.LvUpType != Gs.EnumLevelUpType.LvupNone;
                if (server.IsSparse)
                {
                    (reply.NextReelTapeTable, reply.PlayerUpdate) = (null, mustTell ? reply.PlayerUpdate : new());
                }
            })
            .Changes<Gs.APISpinResponse>((reply, last) =>
            {
                // The bet of the round, also where a feature pays by another one.
                bool isPaid = last is null || reply.CurrGame == Gs.EnumGameType.GameBase;
                reply.CurrentBetCoins = server.IsSparse ? "" : isPaid ? reply.CurrentBetCoins : last!.CurrentBetCoins;
            })
            .Changes<Gs.APICollectResponse>(reply => reply.NextGame = reply.NextGame == Gs.EnumGameType.GameBase ? Gs.EnumGameType.GameNone : reply.NextGame);
    }

    /// <summary>Whoever comes back when all is played is told of the base game alone.</summary>
    public OtherServer NamesBaseGame() =>
        Changes<Gs.APIEntryResponse>(entry => entry.CurrGame = entry.NextGame == Gs.EnumGameType.GameBase ? entry.NextGame : entry.CurrGame);

    /// <summary>Sends only these fields of each <typeparamref name="T"/>; with <paramref name="when"/>, only of those that pass.</summary>
    public OtherServer Keeps<T>(string fields, Func<T, bool>? when = null)
        where T : class, IMessage<T>, new() => Clears([.. new T().Descriptor.Fields.InDeclarationOrder().Except(Fields<T>(fields))], when);

    /// <summary>Sends all but these fields.</summary>
    public OtherServer Omits<T>(string fields, Func<T, bool>? when = null)
        where T : class, IMessage<T>, new() => Clears(Fields<T>(fields), when);

    /// <summary>
    /// A field that our server leaves out holds what it last held, in this game or an earlier one; a record that was never sent is there, empty.
    /// </summary>
    public OtherServer LeavesStanding<T>(string fields)
        where T : class, IMessage<T>, new()
    {
        var standing = Fields<T>(fields);
        var last = new T();
        standing.FindAll(IsRecord).ForEach(field => field.Accessor.SetValue(last, field.MessageType.Parser.ParseFrom([])));
        return Changes<T>(message =>
        {
            foreach (var field in standing)
            {
                var (sent, kept) = (Only(message, field), Only(last, field));
                if (sent.CalculateSize() == 0)
                {
                    message.MergeFrom(kept);
                }
                else
                {
                    field.Accessor.Clear(last);
                    last.MergeFrom(sent);
                }
            }
        });
    }

    /// <summary>Changes each message of a type: a whole reply, or a record however deep in one.</summary>
    public OtherServer Changes<T>(Action<T> change)
        where T : class, IMessage<T> => Changes<T>((message, _) => change(message));

    /// <summary>Changes each message of a type, knowing the last one that was sent in this game; so a finished record can be left standing.</summary>
    public OtherServer Changes<T>(Action<T, T?> change)
        where T : class, IMessage<T>
    {
        var search = new MessageSearch(static kind => kind.ClrType == typeof(T));
        _changes.Add(reply =>
        {
            foreach (var message in search.In(reply).Cast<T>())
            {
                change(message, (T?)_lastSent.GetValueOrDefault(typeof(T)));
                _lastSent[typeof(T)] = message.Clone();
            }
        });
        return this;
    }

    public T Pass<T>(T reply)
        where T : IMessage<T>
    {
        var changed = reply.Clone();
        _changes.ForEach(change => change(changed));
        HasDiffered |= !changed.Equals(reply);
        return changed;
    }

    /// <summary>Another game begins, on fresh servers.</summary>
    public void Forget()
    {
        _lastSent.Clear();
        _games++;
    }

    private bool IsSparse => _games % 2 == 1;

    private static string[] Names(string fields) => fields.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static List<FieldDescriptor> Fields<T>(string fields)
        where T : IMessage, new() =>
        [.. Names(fields).Select(name => new T().Descriptor.FindFieldByName(name) ?? throw new ArgumentException($"{typeof(T).Name} has no field {name}"))];

    private static bool IsRecord(FieldDescriptor field) => field is { FieldType: FieldType.Message, IsRepeated: false };

    private static T Only<T>(T message, FieldDescriptor field)
        where T : IMessage<T>
    {
        var copy = message.Clone();
        Clear(copy, copy.Descriptor.Fields.InDeclarationOrder().Where(other => other != field));
        return copy;
    }

    private static void Clear(IMessage message, IEnumerable<FieldDescriptor> fields)
    {
        // To clear any member of a choice would clear the one that is set.
        foreach (var field in fields.Where(field => !field.HasPresence || field.Accessor.HasValue(message)))
        {
            field.Accessor.Clear(message);
        }
    }

    /// <summary>Amounts, and the place of the top left cell.</summary>
    private static void LeaveOutZeros(IMessage message)
    {
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder())
        {
            switch (field.Accessor.GetValue(message))
            {
                case "0" or Gs.Point { X: 0, Y: 0 } or Gs.SymbolPoint { X: 0, Y: 0, Symbol: null }:
                    field.Accessor.Clear(message);
                    break;
                case IList<string> amounts:
                    for (int i = 0; i < amounts.Count; i++)
                    {
                        amounts[i] = amounts[i] == "0" ? "" : amounts[i];
                    }

                    break;
            }
        }
    }

    private OtherServer Clears<T>(List<FieldDescriptor> fields, Func<T, bool>? when)
        where T : class, IMessage<T> => Changes<T>(message => Clear(message, when?.Invoke(message) == false ? [] : fields));
}
