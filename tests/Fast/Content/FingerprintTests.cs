/*
 * Checks that a fingerprint follows what a maker is made of: its code, the helpers it calls and
 * the values it holds. Pairs lists two makers at a time with the expected verdict, and
 * TellsMakersApart compares their fingerprints. The small helpers and classes below exist as near
 * twins, so a change to one of them can turn a pair's verdict around.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Content.Kit;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Two makers have one fingerprint exactly when they make the same, wherever they stand and whatever they are called.</summary>
public sealed class FingerprintTests
{
    /// <summary>
    /// Has the same length as Wide, so both makers return 3; the contents of the table have to make
    /// the difference.
    /// </summary>
    private static readonly float[] Narrow = [1, 2, 3];
    private static readonly float[] Wide = [1, 2, 4];

    /// <summary>
    /// The last value says whether the fingerprints should be equal. Equal results don't settle it:
    /// "oak" and "elm" both have length 3. In the row of joined delegates both return 10, the
    /// result of the last call, and differ in the first one alone.
    /// </summary>
    public static TheoryData<string, Func<int>, Func<int>, bool> Pairs => new()
    {
        { "the same code in two places", () => Plank(3), () => Plank(3), true },
        { "another number", () => Plank(3), () => Plank(4), false },
        { "another call", () => Plank(3), () => Board(3), false },
        { "the same helper under another name", () => Plank(3), () => PlankAgain(3), true },
        { "another call before the same one", new Func<int>(() => Plank(3)) + (() => Plank(5)), new Func<int>(() => Plank(4)) + (() => Plank(5)), false },
        { "another text", () => "oak".Length, () => "elm".Length, false },
        { "a value given from outside", Sized(3), Sized(4), false },
        { "the same value given from outside", Sized(3), Sized(3), true },
        { "a colour given from outside", Painted(SKColors.Red), Painted(SKColors.Blue), false },
        { "a list given from outside", Listed([1, 2]), Listed([1, 3]), false },
        { "an array of our own things", Nailed([new(1)]), Nailed([new(2)]), false },
        { "another class behind one interface", () => Weigh(new Oak()), () => Weigh(new Elm()), false },
        { "a class with the same code", () => Weigh(new Oak()), () => Weigh(new Ash()), true },
        { "another type argument", () => new List<int>().Count, () => new List<long>().Count, false },
        { "a table filled at the start", () => Narrow.Length, () => Wide.Length, false },
        { "a colour of the palette", () => Palette.Oak.Red, () => Palette.Elm.Red, false },
        { "the same colour beside others", () => Palette.Oak.Red, () => OtherPalette.Oak.Red, true },
        { "another thing of clay", () => (int)Finds.Mug.High(1), () => (int)Finds.Boot.High(1), false },
        { "a nested function", () => Twice(x => x + 1), () => Twice(x => x + 2), false },
        { "steps of an iterator", () => Steps().Sum(), () => OtherSteps().Sum(), false },
    };

    [Theory]
    [MemberData(nameof(Pairs))]
    public void TellsMakersApart(string what, Func<int> one, Func<int> other, bool same) =>
        Assert.True(same == (Fingerprint.Of(one) == Fingerprint.Of(other)), what);

    [Fact]
    public void RefusesWhatHasNoFixedValue()
    {
        // A seed doesn't help: the generator is refused as a held value. The message names the
        // variable, so renaming dice breaks the assertion below.
        var dice = new Random(1);
        var error = Assert.Throws<InvalidOperationException>(() => Fingerprint.Of(() => dice.Next()));
        Assert.Contains("dice holds a Random", error.Message);
    }

    private static int Plank(int width) => width * 2;

    /// <summary>
    /// Has to keep the same body as Plank, since that pair expects equality despite the names.
    /// </summary>
    private static int PlankAgain(int width) => width * 2;

    private static int Board(int width) => width * 3;

    /// <summary>
    /// The width is held by the returned function and isn't part of its code, so Sized(3) and
    /// Sized(4) differ by that value alone.
    /// </summary>
    private static Func<int> Sized(int width) => () => Plank(width);

    private static Func<int> Painted(SKColor colour) => () => colour.Red;

    /// <summary>
    /// Returns the count, which is 2 for both lists of the pair; the differing element has to be
    /// found in the held list.
    /// </summary>
    private static Func<int> Listed(List<int> sizes) => () => sizes.Count;

    private static Func<int> Nailed(Nail[] nails) => () => nails.Length;

    /// <summary>
    /// The call goes through the interface, so the class that the maker creates decides which
    /// Weight counts.
    /// </summary>
    private static int Weigh(IWood wood) => wood.Weight;

    private static int Twice(Func<int, int> step) => step(step(0));

    /// <summary>
    /// An iterator's body runs when it is enumerated and not at the call, so the fingerprint has to
    /// reach the steps themselves: 1 + 2 here against 1 + 3 below.
    /// </summary>
    private static IEnumerable<int> Steps()
    {
        yield return 1;
        yield return 2;
    }

    private static IEnumerable<int> OtherSteps()
    {
        yield return 1;
        yield return 3;
    }

    private static class Palette
    {
        public static readonly SKColor Oak = new(168, 116, 70);
        public static readonly SKColor Elm = new(140, 100, 70);
    }

    /// <summary>
    /// Oak equals the one in Palette, but there is no Elm beside it. The pair expects equality, so
    /// neighbours a maker doesn't read mustn't count.
    /// </summary>
    private static class OtherPalette
    {
        public static readonly SKColor Oak = new(168, 116, 70);
    }

    private readonly record struct Nail(int Length);

    private interface IWood
    {
        int Weight { get; }
    }

    private sealed class Oak : IWood
    {
        public int Weight => 700;
    }

    /// <summary>
    /// Same code as Oak under another name, and expected to be equal to it; Elm differs by its
    /// number.
    /// </summary>
    private sealed class Ash : IWood
    {
        public int Weight => 700;
    }

    private sealed class Elm : IWood
    {
        public int Weight => 560;
    }
}
