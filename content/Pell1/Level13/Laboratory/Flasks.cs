/*
 * Runs the five flasks, in each of which one sense is mixed and woken. InFlasks gives each flask
 * its panel, its items and the glass it yields; Flask turns the items into ordered steps, the last
 * of which shows the filled glass. FlaskPanel paints the open flask, its tag and two pictures for
 * each item, one on the tag and one at the neck. Items and the panel's sculptures are matched by
 * position, so both lists need the same length and order.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void InFlasks()
    {
        Flask(1, FlaskPanel.Nose, GreenFlask, 18, NoseGlass, (WarmSalts, 18), (Rod, 19));
        Flask(2, FlaskPanel.Hand, BlueFlask, 19, HandGlass, (Soda, 20), (Vinegar, 21));
        // The one flask whose glass the cradle doesn't take: it asks for EyeGlass.
        Flask(3, FlaskPanel.Eye, YellowFlask, 20, DarkGlass, (GlowPowder, 22), (Rod, 23));
        Flask(4, FlaskPanel.Tongue, HotFlask, 21, TongueGlass, (Rod, 24));
        Flask(5, FlaskPanel.Ear, PinkFlask, 22, EarGlass, (CrowTube, 25), (Rod, 26));
    }

    private void Flask(int id, FlaskPanel look, int flask, int sequence, int glass, params (int Item, int Line)[] steps)
    {
        var panel = Container(id, flask, look.Ground);
        var fill = StepsIn(sequence, panel, inOrder: true);
        // The tongue's flask has a single step and goes straight to its glass, so it needs no
        // picture in between. The null is never used, since only a step with another after it
        // touches mixed.
        var mixed = steps.Length > 1 ? panel.Part(look.Mixed).Hidden() : null;
        var wakes = panel.Part(look.Wakes).Hidden();
        var tag = panel.Part(look.Tag);
        foreach (var (i, (item, line)) in steps.Index())
        {
            var (has, pours) = (panel.Part(look.Has[i]).Hidden(), panel.Part(look.Pours[i]).Hidden());
            var step = fill.Drop(item, FlaskPanel.Flask).Says(Line(line)).Sounds(item == Rod ? HouseSounds.GlassClink : HouseSounds.WaterDrop);
            // The first item has none before it to wait for. Of the later ones, vinegar is the
            // only one that isn't the rod, so the second line is for it.
            if (i > 0)
                step.SaysFirst(item == Rod ? "Pell_L13_NothingToStir" : "Pell_L13_OnlySour");
            if (i < steps.Length - 1)
            {
                // The mixture appears from 0.5, while the item is still seen at the neck, so the
                // flask changes under it.
                step.Plays(1.2f, clip => clip.Appear(pours, until: 0.2f).Shift(pours, 0, -26, 0.2f, 0.7f).Vanish(pours, 0.8f, 1.1f).Appear(mixed!, 0.5f, 1).Appear(has, 0.7f, 1));
                // What follows is for the last step alone, be it rod or vinegar.
                continue;
            }
            var full = Empties(flask, panel.Collectable(glass, look.Glass, uses: glass == TongueGlass ? 2 : 1).Hidden());
            step.Plays(2.4f, clip =>
            {
                clip.Appear(pours, until: 0.2f).Appear(has, 0.2f, 0.4f);
                // Four swings of 0.26 seconds, 34 to the right and left in turn, add up to 0: the
                // thing is back where it began at 1.34, before it fades from 1.4.
                for (var turn = 0; turn < 4; turn++)
                    clip.Shift(pours, turn % 2 == 0 ? 34 : -34, 0, 0.3f + turn * 0.26f, 0.56f + turn * 0.26f, Ease.InOutSine);
                // The glass stands where the tag hung, so the tag starts to fade at 1.7 and the
                // glass comes at 1.9.
                clip.Vanish(pours, 1.4f, 1.6f).Appear(wakes, 1.3f, 1.7f).Vanish(tag, 1.7f, 2).Vanish(has, 1.7f, 2).Show(full, 1.9f);
            });
        }
    }
}

/// <summary>A flask. Its tag tells what is to be woken in it, and what that takes.</summary>
internal sealed class FlaskPanel : BenchPanel
{
    public static readonly FlaskPanel
        Nose = new(Sense.Nose, LabThings.WarmSalts, LabThings.Rod), Hand = new(Sense.Hand, LabThings.Soda, LabThings.Vinegar),
        Eye = new(Sense.Eye, LabThings.GlowPowder, LabThings.Rod), Tongue = new(Sense.Tongue, LabThings.Rod), Ear = new(Sense.Ear, LabGlass.CrowTube, LabThings.Rod);

    /// <summary>Where things are put in.</summary>
    public static readonly SKRectI Flask = SKRectI.Create(120, 100, 560, 720);

    private readonly Sense sense;
    private readonly Sculpture[] wanted;

    /// <summary>
    /// The sense has to be set before the first picture is asked for, because Name reads it;
    /// otherwise all five panels would use the same names.
    /// </summary>
    private FlaskPanel(Sense sense, params Sculpture[] wanted)
    {
        (this.sense, this.wanted) = (sense, wanted);
        (Ground, Mixed, Wakes) = (Background(Name("panel")), Part(Name("mixed")), Part(Name("wakes")));
        (Tag, Glass) = (Part(Name("tag")), Part(Name("glass")));
        Has = [.. wanted.Select((_, i) => Part(Name($"has-{i}")))];
        Pours = [.. wanted.Select((_, i) => Part(Name($"pours-{i}")))];
    }

    public Painting Ground { get; }

    /// <summary>With what has been put in.</summary>
    public Painting Mixed { get; }

    /// <summary>What rises out of the neck at last.</summary>
    public Painting Wakes { get; }

    public Painting Tag { get; }

    public Painting Glass { get; }

    /// <summary>Each thing, in its place on the tag.</summary>
    public IReadOnlyList<Painting> Has { get; }

    /// <summary>Each thing, over the neck or in it.</summary>
    public IReadOnlyList<Painting> Pours { get; }

    private string Name(string part) => $"flask-{sense}-{part}".ToLowerInvariant();

    protected override void Arrange(Scenery s)
    {
        // Shared by the flask in the background and the mixed one, which also stand at the same
        // point, so that the second covers the first.
        const float unit = 33;
        s.OnBack(p => p.PutAt(LabGlass.Open(sense, isMixed: false).Seen(0, 8), 400, 800, unit, Footing.Lying));
        s.Apart(Name("mixed"), p => p.PutAt(LabGlass.Open(sense, isMixed: true).Seen(0, 8), 400, 800, unit, Footing.Free));
        s.Apart(Name("wakes"), p => p.PutAt(new Sculpture(Rises).Seen(0, 8), 400, 560, 26, Footing.Free));
        s.Apart(Name("tag"), TagOf);
        foreach (var (i, thing) in wanted.Index())
        {
            s.Apart(Name($"has-{i}"), p => Lay(p, i, thing));
            s.Apart(Name($"pours-{i}"), p =>
            {
                // The rod stands almost upright in the neck; anything else is tipped over it to
                // pour.
                if (thing == LabThings.Rod)
                    p.Put(new Prop(thing) { Turn = 7 }, 416, 650, 620, Footing.Free);
                else
                    p.Put(new Prop(thing) { Turn = -112 }, 540, 262, 240, Footing.Free);
            });
        }
        s.Apart(Name("glass"), p => p.PutAt((sense == Sense.Eye ? LabGlass.DarkEye : LabGlass.Glass(sense)).Seen(-6, 10), 920, 780, 42, Footing.Lying));
    }

    /// <summary>An eye that has never seen light doesn't wake yet: only dust glows.</summary>
    private void Rises(Clay c)
    {
        if (sense != Sense.Eye)
            c.Wakes(sense);
        else
            foreach (var (x, y, size) in new[] { (-1.6f, -11f, 0.6f), (1, -12.6f, 0.7f), (-0.6f, -14.4f, 0.5f), (1.8f, -15.6f, 0.4f), (0, -17, 0.3f) })
                c.Ball(new(new(164, 240, 150), Grain.None) { Glow = 0.6f }, new(x, y, 0), size);
    }

    /// <summary>
    /// Two places start at 400 and 592, each 172 high with 20 between, and end at 764, above the
    /// tag's lower edge at 800. A third would end at 956, off the brass. A single one starts at
    /// 480, nearer the middle.
    /// </summary>
    private SKRect Place(int number) => SKRect.Create(760, wanted.Length == 1 ? 480 : 400 + number * 192, 320, 172);

    /// <summary>Brass, on a string. Its sunken places wait.</summary>
    private void TagOf(Painter p)
    {
        p.Strand("M920 92C840 30 640 40 480 206", new(122, 66, 42), 13);
        p.Form("M770 60L1070 60L1114 104L1114 770L1084 800L756 800L726 770L726 104Z", Material.Brass.Lit(-0.04f), 8, 14);
        p.Ball(920, 92, 15, new(new SkiaSharp.SKColor(58, 70, 82), Grain.None));
        p.PutAt(new Sculpture(c => c.Badge(sense, default, 10)).Seen(), 920, 250, 12, Footing.Free);
        // The colours that come in are ignored: each pixel gets the same dark brown and keeps 0.8
        // of its alpha, so only a silhouette is left of a thing.
        using var pressed = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0.3f, 0, 0, 0, 0, 0.19f, 0, 0, 0, 0, 0.12f, 0, 0, 0, 0.8f, 0]) };
        foreach (var (i, thing) in wanted.Index())
        {
            p.Fill(Place(i), new(150, 106, 52), 18);
            p.Sink(Place(i), 6, 18);
            // What Lay draws is gathered in a layer, and Restore puts it down through the filter.
            // The has-picture comes from Lay too, so it later covers this silhouette exactly.
            p.Canvas.SaveLayer(pressed);
            Lay(p, i, thing);
            p.Canvas.Restore();
        }
    }

    private void Lay(Painter p, int number, Sculpture thing)
    {
        var (place, lies) = (Place(number), thing == LabThings.Rod);
        // The foot goes half the height below the middle of the place in both cases, which centres
        // the thing. An upright one is 142 high and goes down by 71, leaving 15 free above and
        // below; the rod is 270 long, goes down by 135 and, turned by 90 degrees, fits the width
        // of 320.
        var high = lies ? 270 : 142;
        p.Put(new Prop(thing) { Turn = lies ? 90 : 0 }, place.MidX, place.MidY + (lies ? 0 : 71) + (lies ? high / 2f : 0), high, Footing.Free);
    }
}
