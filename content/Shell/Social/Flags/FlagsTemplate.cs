/*
 * Gathers flags as lists of filled path outlines, each list beside the names it answers to. Build
 * puts the flag drawn here first, then adds one for each entry of Countries.All from an icon
 * package on disk. Read splits a drawing into parts, and ColourOf and PathOf bring their fills and
 * shapes to one form.
 */
using System.Globalization;
using System.Text.Json;
using System.Xml.Linq;
using BrindleCove.Content.Kit;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Content.Shell;

/// <summary>The flags of the world, and that of the isles around Brindle Cove: a lighthouse over the sea.</summary>
public sealed class FlagsTemplate : SceneDesign
{
    /// <summary>
    /// Both are relative paths of eight arcs, 64 wide each, so they cross exactly the 512 of the
    /// drawing. BackWave runs the same curve from right to left, which lets a band go out on Wave,
    /// drop 26 and come back with an even thickness.
    /// </summary>
    private const string Wave = "q32-36 64 0t64 0 64 0 64 0 64 0 64 0 64 0 64 0", BackWave = "q-32 36-64 0t-64 0-64 0-64 0-64 0-64 0-64 0-64 0";

    private static readonly List<FlagPart> kestrin =
    [
        new("#2a3566", "M0 0h512v512H0z"),
        new("#ffda44", "M256 150L0 50V250zM256 150L512 50V250z"),
        new("#f7eacb", "M212 190h88l30 230H182zM196 172h120v22H196z"),
        new("#a33445", "M206 236h100l8 60H198zM204 122l52-52l52 52z"),
        new("#ff9811", "M226 122h60v50h-60z"),
        new("#2f8f9d", $"M0 376{Wave}V512H0z"),
        new("#f7eacb", $"M0 430{Wave}v26{BackWave}z"),
    ];

    public override string Name => PellWorldFlags.Template;

    protected override void Build()
    {
        var flags = Root("flags").Add<PellWorldFlags>().WorldFlags;
        flags.Add(new(["Kestrin Isles"], kestrin));
        using var package = JsonDocument.Parse(File.ReadAllBytes(Packages.PathOf("@iconify-json/circle-flags", "icons.json")));
        var drawings = package.RootElement.GetProperty("icons");
        // GetProperty throws for a code that the package lacks, so each code in Countries.All must
        // name one of its icons.
        foreach (var (code, names) in Countries.All)
            flags.Add(new(names, Read(drawings.GetProperty(code).GetProperty("body").GetString()!)));
    }

    // A drawing is a group behind a round mask.
    private static List<FlagPart> Read(string drawing) =>
        [.. XElement.Parse($"<svg>{drawing}</svg>").Element("g")!.Elements().Select(part => new FlagPart(ColourOf(part), PathOf(part)))];

    /// <summary>
    /// Four characters mean a short colour, whose digits are doubled: "#fd4" becomes "#ffdd44".
    /// Other values pass unchanged.
    /// </summary>
    private static string ColourOf(XElement part) => part.Attribute("fill")!.Value is { Length: 4 } brief
        ? string.Concat(brief.Select(digit => digit == '#' ? "#" : $"{digit}{digit}"))
        : part.Attribute("fill")!.Value;

    /// <summary>
    /// Outlines that are paths already are taken as they stand. A circle is drawn anew, and
    /// whatever else comes is read as a rectangle; attributes left out count as 0, which gives
    /// square corners without rx and ry.
    /// </summary>
    private static string PathOf(XElement part)
    {
        if (part.Attribute("d") is { } path)
            return path.Value;
        using var shape = Paths.Make(pen =>
        {
            if (part.Name.LocalName == "circle")
                pen.AddCircle(Number("cx"), Number("cy"), Number("r"));
            else
                pen.AddRoundRect(SKRect.Create(Number("x"), Number("y"), Number("width"), Number("height")), Number("rx"), Number("ry"));
        });
        return shape.ToSvgPathData();

        float Number(string name) => float.Parse(part.Attribute(name)?.Value ?? "0", CultureInfo.InvariantCulture);
    }
}
