/*
 * Pins down how RecordJson turns the fields of a class into JSON and back. Everything collects the
 * ways a field can be written or passed over, and Text is the exact output for its defaults, so a
 * change to one has to be matched in the other. Entry serves for reading: missing fields keep
 * their defaults, and malformed text raises a FormatException. Fields that a record doesn't know
 * are carried along and written again.
 */
using System.Text;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests.Engine.Storage;

public sealed class RecordJsonTests
{
    /// <summary>
    /// Written as its number: Wild becomes 7, not its name.
    /// </summary>
    private enum Mood { Calm, Wild = 7 }

    private sealed class Entry
    {
        public int key = 4;
        public List<string>? values;
    }

#pragma warning disable CS0649, CA1823, CS0169, CS0414     // the writer looks at fields that nobody else reads
    /// <summary>
    /// Inherited fields come before those of the derived class, so second is written ahead of
    /// tenth. Only first, marked SavedFirst, goes before it.
    /// </summary>
    private class Older
    {
        public int second = 2;
    }

    private sealed class Room
    {
        public int Width = 4;
        public int[]? Doors;
    }

    private sealed class Everything : Older
    {
        [SavedFirst] public int first = 1;
        public float tenth = 0.1f;
        public double third = 1 / 3.0;
        public long many = 1L << 40;
        public bool yes = true;
        /// <summary>
        /// Nothing unset is written as null: a text becomes "", an array or list becomes [], and
        /// the nested entry below is written with its defaults.
        /// </summary>
        public string? unset;
        public string text = "Küche \"7\"\n";
        public Mood mood = Mood.Wild;
        public DateTime day = new(2031, 2, 3, 4, 5, 6, DateTimeKind.Unspecified);
        public int[] numbers = [3, -1];
        public bool[]? flags;
        public Entry? nested;
        public List<Entry> entries = [new() { key = 9, values = ["a"] }];
        /// <summary>
        /// JSON has no number for infinity, so it is written as a text.
        /// </summary>
        public float odd = float.NegativeInfinity;
        /// <summary>
        /// The fields of each element go straight into the outer object, under names numbered from
        /// 1, such as Room1Width and Room2Doors.
        /// </summary>
        [SavedFlat("Room")] public Room[] rooms = [new(), new() { Doors = [1] }];
        /// <summary>
        /// From here on nothing appears in Text: the constant, the read-only fields, the one marked
        /// NonSerialized and the property are left out.
        /// </summary>
        public const int Constant = 3;
        public readonly int fixedValue = 2;
        [NonSerialized] public Action? happened;
        private readonly int hidden = 3;
        public int Property { get; set; } = 5;
    }
#pragma warning restore

    /// <summary>
    /// The line breaks only fold the literal and are taken out again, as the output is a single
    /// line. The \n inside the text value is a backslash and a letter here, and stays.
    /// </summary>
    private static readonly string Text = """
        {"first":1,"second":2,"tenth":0.1,"third":0.3333333333333333,"many":1099511627776,"yes":true,"unset":"",
        "text":"Küche \"7\"\n","mood":7,"day":"2031-02-03T04:05:06","numbers":[3,-1],"flags":[],
        "nested":{"key":4,"values":[]},"entries":[{"key":9,"values":["a"]}],"odd":"-Infinity",
        "Room1Width":4,"Room1Doors":[],"Room2Width":4,"Room2Doors":[1]}
        """.ReplaceLineEndings("");

    [Fact]
    public void ARecordIsWrittenFieldByFieldAndReadsBackEqual()
    {
        var written = RecordJson.Write(new Everything());

        Assert.Equal(Text, Encoding.UTF8.GetString(written));
        // Compares the bytes of a second writing, since these classes define no equality of their
        // own.
        Assert.Equal(written, RecordJson.Write(RecordJson.Read<Everything>(written)!));
    }

    [Theory]
    [InlineData("{}", 4, "")]
    [InlineData("""{"key":5}""", 5, "")]
    [InlineData("""{"values":["x","y"],"key":6}""", 6, "x y")]
    [InlineData("\uFEFF { \"key\" : 7 , \"added later\" : [{\"a\":[1]}] , \"values\" : null } ", 7, "")]
    public void WhatTheTextLacksKeepsItsDefault(string text, int key, string values)
    {
        var record = RecordJson.Read<Entry>(Encoding.UTF8.GetBytes(text))!;

        // A null list and an empty one both end as "" here, so the last case accepts either.
        Assert.Equal((key, values), (record.key, string.Join(' ', record.values ?? [])));
    }

    /// <summary>Whoever goes back to an older version, and then forward again, has lost nothing.</summary>
    [Fact]
    public void WhatALaterVersionHasWrittenIsKept()
    {
        const string Text = """{"first":1,"later":[{"a":1.50}],"text":"x","nested":{"key":5,"later":null},"entries":[{"key":1},{"key":2,"later":"ü"}]}""";
        var record = RecordJson.Read<Everything>(Encoding.UTF8.GetBytes(Text))!;
        // The entry with key 2 moves to the front, and its unknown field has to move with it
        // instead of staying with the position.
        record.entries.RemoveAt(0);
        record.text = "y";
        var written = Encoding.UTF8.GetString(RecordJson.Write(record));
        // Unknown fields follow the known ones, with their text unchanged: a number read and
        // written again would lose the zero of 1.50.
        Assert.EndsWith("""
            ,"later":[{"a":1.50}]}
            """, written);
        Assert.Contains("""{"key":5,"values":[],"later":null}""", written);
        Assert.Contains("""[{"key":2,"values":[],"later":"ü"}]""", written);
        // What was kept belongs to the record that was read, and must not turn up in a new one of
        // the same class.
        Assert.DoesNotContain("later", Encoding.UTF8.GetString(RecordJson.Write(new Everything())));
    }

    /// <summary>
    /// Blank text gives null without an error, while the word null counts as malformed below.
    /// </summary>
    [Fact]
    public void AnEmptyTextIsNoRecord() => Assert.Null(RecordJson.Read<Entry>("\n"u8));

    /// <summary>
    /// An object with nothing but unknown fields is refused, although {} is accepted above.
    /// 99999999999 is beyond the largest int, 2147483647, and 1.5 is not rounded to fit.
    /// </summary>
    [Theory]
    [InlineData("{")]
    [InlineData("[]")]
    [InlineData("""{"width":5,"height":6}""")]
    [InlineData("null")]
    [InlineData("""{"key":5""")]
    [InlineData("""{"key":5} and more""")]
    [InlineData("""{"key":"five"}""")]
    [InlineData("""{"key":1.5}""")]
    [InlineData("""{"key":99999999999}""")]
    [InlineData("""{"values":{"a":1}}""")]
    [InlineData("""{"values":[1]}""")]
    [InlineData("\0\u0001 something else")]
    public void AnythingMalformedIsAnError(string text) =>
        Assert.Throws<FormatException>(() => RecordJson.Read<Entry>(Encoding.UTF8.GetBytes(text)));
}
