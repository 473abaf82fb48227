/*
 * Checks the generated protobuf classes in two ways. One test turns the descriptors of the listed
 * schemas into lines of text and compares them with a pinned copy; the other parses JSON into a
 * message and checks its exact bytes, there and back. The text comes from the Describe overloads,
 * which go from file to message to field and end in TypeOf and NameOf, so a change of their
 * wording breaks the comparison just as a change of schema does.
 */
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Kavora.Tests.Protocol;

/// <summary>Other servers speak these schemas: a moved or lost declaration is lost data.</summary>
public class SchemaTests
{
    /// <summary>
    /// The order here is the order of the blocks in the outline, so moving an entry also differs
    /// from the pinned copy. The byte test looks up its messages in these files alone.
    /// </summary>
    private static readonly FileDescriptor[] Files =
    [
        Cs.CommProtocolReflection.Descriptor,
        Gs.GsProtocolReflection.Descriptor,
        Ss.SsProtocolReflection.Descriptor,
        Ts.IapAndroid2Reflection.Descriptor,
        Ts.IapIosReflection.Descriptor,
        Ts.TsProtocolReflection.Descriptor,
        Ts.TsTcpsocketReflection.Descriptor,
    ];

    [Fact]
    public void Every_field_keeps_its_name_number_and_type()
    {
        string pinned = Path.Combine(SourceTree.Root, "tests", "Protocol", "schema.txt");
        string built = Path.Combine(SourceTree.Root, "out", "schema.txt");
        string[] lines = [.. Files.SelectMany(Describe)];
        // Written before the comparison, so that the new outline is there to copy when the test
        // fails. WriteAllText makes no folders, so out must exist.
        File.WriteAllText(built, string.Join('\n', lines) + '\n');

        // Zip stops at the shorter list, so both get an end mark: with a, b pinned and a, b, c
        // built, the third pair is "the end" and c. Without a difference FirstOrDefault gives a
        // pair of nulls, which pass as equal.
        var (was, now) = File.ReadLines(pinned).Append("the end").Zip(lines.Append("the end")).FirstOrDefault(pair => pair.First != pair.Second);
        Assert.True(was == now, $"where \"{was}\" stood there is \"{now}\". If all servers have changed with it, copy {built} to {pinned}");
    }

    /// <summary>A message, its content and its bytes as other servers write them.</summary>
    [Theory]
    [InlineData("ts.ShopSnakeLadder", "{ 'ID': 1, 'ExtraWheelSpins': 2 }", "08 01 70 02")]
    [InlineData("ts.ShopSnakeLadder", "{ 'IncreaseVipPoints': 4294967296 }", "60 80 80 80 80 10")]
    [InlineData("ts.MiniGameCollectRequest", "{ 'GameType': 2, 'Args': { 'x': 1 } }", "08 02 12 05 0A 01 78 10 01")]
    [InlineData("ts.MiniGameDifficultySetRequest", "{ 'Difficulty': -1 }", "10 FF FF FF FF FF FF FF FF FF 01")]
    [InlineData("ts.MiniGameDifficultyBoard", "{ 'GameType': 1, 'KavQuestDifficultyBoard': {} }", "08 01 CA 3E 00")]
    [InlineData("ts.PlayerLuckyBingoInfo", "{ 'BingoHistory': [3, 7] }", "B2 02 02 03 07")]
    [InlineData("ts.PlayerLuckyBingoInfo", "{ 'BingoCard': [{ 'array': [1, 2] }, {}] }", "82 02 04 0A 02 01 02 82 02 00")]
    [InlineData("ts.PlayerLuckyBingoInfo", "{ 'BingoChest': [{ 'array': [true, false] }] }", "8A 02 04 0A 02 01 00")]
    [InlineData("ts.PlayerWordMasterInfo", "{ 'CharCollectMap': { '3': true } }", "EA 01 04 08 03 10 01")]
    [InlineData("ts.PlayerWordMasterInfo", "{ 'FinalRewardPackageMap': { '1': {} } }", "CA 06 04 08 01 12 00")]
    [InlineData("ts.SnakeLadderGetItemResponse", "{ 'GetWheelSpins': 1, 'NowWheelSpins': 5, 'MaximumWheelSpins': 10 }", "08 01 10 05 18 0A")]
    [InlineData("ts.PlayerStarChallengeDailyBonusGame", "{ 'CanPlay': true, 'DailyBonus': {} }", "08 01 2A 00")]
    [InlineData("ts.PlayerStarChallengeInfo", "{ 'PlayerStageExp': 1.5, 'LevelData': [1, 300] }", "25 00 00 C0 3F 52 03 01 AC 02")]
    [InlineData("ts.StarChallengeProgressResponse", "{ 'Quests': { '7': { 'SlotID': 3 } } }", "0A 06 08 07 12 02 08 03")]
    [InlineData("ts.PlayerMissionMedalInfo", "{ 'Season': 3, 'IsTutorialDone': true, 'MaxLv': 100 }", "08 03 A0 01 01 C8 01 64")]
    [InlineData("ts.PlayerMissionMedalInfo", "{ 'CurrEventPkgMap': { '2': { 'array': ['p'] } } }", "7A 07 08 02 12 03 0A 01 70")]
    [InlineData("ts.PlayerMissionMedalInfo", "{ 'CurrRewardPackageList': ['a', '', 'b'] }", "D2 02 01 61 D2 02 00 D2 02 01 62")]
    [InlineData("ts.PlayerFoodStallInfo", "{ 'UseFoodBoxRecordMap': { '1': { 'body': { '3': 2 } } } }", "CA 01 0A 08 01 12 06 0A 04 08 03 10 02")]
    [InlineData("ts.MiniGameInfo", "{ 'WordMasterInfo': {}, 'PopList': [{}] }", "4A 00 52 00")]
    [InlineData("ss.BetLevel", "{ 'Lv': 3, 'BetLength': 5, 'Bet1': 100, 'Bet20': 300 }", "08 03 10 05 18 64 B0 01 AC 02")]
    [InlineData("ss.Buffer2", "{ 'BuyMulti': 1.5 }", "3D 00 00 C0 3F")]
    [InlineData("ss.Buffer3", "{ 'Trigger': 0.5 }", "19 00 00 00 00 00 00 E0 3F")]
    [InlineData("ss.StarChallengeQuest", "{ 'QuestWeighting': [1, 2], 'BaseValue': [1.0] }", "22 02 01 02 52 04 00 00 80 3F")]
    public void A_message_travels_as_these_bytes(string name, string json, string hex)
    {
        // ts.MiniGameInfo becomes pb.ts_protocol.MiniGameInfo. MessageTypes holds top-level
        // messages only, and Single throws unless exactly one matches.
        var type = Files.SelectMany(file => file.MessageTypes).Single(type => type.FullName == "pb." + name.Replace(".", "_protocol."));
        var message = JsonParser.Default.Parse(json.Replace('\'', '"'), type);
        byte[] bytes = Convert.FromHexString(hex.Replace(" ", ""));

        // A tag is the field number times 8 plus the wire type: in 08 01 70 02, hex 70 is 112,
        // field 14 as a varint. A -1 takes ten bytes because it is widened to 64 bits. The maps
        // above hold one entry each, so entry order cannot alter the bytes.
        Assert.Equal(bytes, message.ToByteArray());
        Assert.Equal(message, type.Parser.ParseFrom(bytes));
    }

    /// <summary>
    /// Keeps declaration order, with nested types right after the message that holds them, so a
    /// moved declaration changes the outline.
    /// </summary>
    private static IEnumerable<string> Describe(FileDescriptor file) =>
    [
        $"file {file.Name} {file.Package}",
        .. file.Dependencies.Select(import => $"import {import.Name}"),
        .. file.EnumTypes.Select(Describe),
        .. file.MessageTypes.SelectMany(Describe),
    ];

    private static string Describe(EnumDescriptor type) =>
        $"enum {NameOf(type)}: {string.Join(", ", type.Values.Select(value => $"{value.Number} {value.Name}"))}";

    /// <summary>Entries of maps have no class of their own and are told with their field.</summary>
    private static IEnumerable<string> Describe(MessageDescriptor type) =>
    [
        $"{NameOf(type)}: {string.Join(", ", type.Fields.InDeclarationOrder().Select(Describe))}".TrimEnd(),
        .. type.EnumTypes.Select(Describe),
        .. type.NestedTypes.Where(nested => nested.ClrType is not null).SelectMany(Describe),
    ];

    /// <summary>
    /// Field 4, id, an int32 in the oneof kind, reads "4 kind/id int32".
    /// </summary>
    private static string Describe(FieldDescriptor field) =>
        $"{field.FieldNumber} {(field.ContainingOneof is { } oneof ? oneof.Name + "/" : "")}{field.Name} {TypeOf(field)}";

    /// <summary>
    /// A map is a repeated entry message with the key as field 1 and the value as field 2. It is
    /// told apart first and gets no "[]", which belongs to the switch alone.
    /// </summary>
    private static string TypeOf(FieldDescriptor field) => field.IsMap
        ? $"map<{TypeOf(field.MessageType.Fields[1])} {TypeOf(field.MessageType.Fields[2])}>"
        : field.FieldType switch
        {
            FieldType.Message => NameOf(field.MessageType),
            FieldType.Enum => NameOf(field.EnumType),
            var plain => plain.ToString().ToLowerInvariant(),
        } + (field.IsRepeated ? "[]" : "");

    /// <summary>
    /// Cuts the package and its dot, using the type's own file because a field may refer to an
    /// imported type. Nested types keep their parent's name, as in Outer.Inner.
    /// </summary>
    private static string NameOf(IDescriptor type) => type.FullName[(type.File.Package.Length + 1)..];
}
