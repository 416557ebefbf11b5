/*
 * Runs the making of a tag from raising the shutter to punching its number. CastingCorner wires
 * the cupboard, its two tins and the casting bench; once tags and solder are in the crucible and
 * the cutter has left its print, the burner starts the casting and a blank tag can be taken.
 * StrikeTheNumber turns that blank into tag 49 in a close-up of its own. The four view classes
 * model the close-ups, and their Build methods name the parts that the clips show, move and hide.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.CastingClay;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Behind the shutter: old tags, a biscuit cutter, a fire, and a number that nobody has yet.</summary>
    private void CastingCorner()
    {
        var shutter = workshop.Shutter(CollarWorkshop.Shutter).Says("Pell_L19_Shutter").Refuses("Pell_L19_PictureOfFlame", Burner);
        // Holds the tins, the punches and the bench, so hiding this one group keeps them all back
        // until the shutter is up.
        var corner = workshop.Group("behind the shutter").Hidden();
        // The player does not open the shutter by hand: this step is automatic, and swaps the
        // raised shutter for the corner behind it. RaiseShutter in the script is called below,
        // when step 0 of 48 starts.
        StepsOn(52, workshop.Group("shutter goes up")).Automatic().Sounds(HouseSounds.GearTurns).Plays(1.6f, clip => clip.Raise(shutter, 0.2f, 1.5f)).Hides(shutter).Shows(corner);
        Step(48, 0).Started.Calls(script.RaiseShutter);
        ZoomShot(12, corner.Area("biscuit tin", CollarWorkshop.Tin), BiscuitTinView.Ground).Collectable(Cutter, BiscuitTinView.Cutter);
        ZoomShot(23, corner.Area("tin of tags", CollarWorkshop.Tags), TagTinView.Ground).Collectable(OldTags, TagTinView.Tags);
        corner.Collectable(Punches, CollarWorkshop.Punches);
        WhatOurPatientsSwallowed(corner);

        var view = ZoomShot(57, corner.Area("casting bench", CollarWorkshop.Casting), CastingBench.Ground);
        // Two rows of steps, each in order but independent of the other: tags before solder, and
        // polish before cutter. The player may begin with the crucible or with the sand, or go
        // back and forth.
        var (melt, shape) = (StepsIn(33, view, inOrder: true), StepsIn(36, view, inOrder: true));
        var crucible = view.Part(CastingBench.Cup);
        // The places in both arrays follow InTheCup and OnTheSand, and the clips below pick them
        // by number: 0 tags, 1 solder; 0 smooth sand, 1 cutter, 2 print.
        Thing[] inIt = [.. CastingBench.InTheCup.Select(look => view.Part(look).Hidden())];
        Thing[] sand = [.. CastingBench.OnTheSand.Select(look => view.Part(look).Hidden())];
        melt.Drop(OldTags, CastingBench.Cup).Says(Line(53)).Sounds(InterfaceSounds.Coins).Plays(0.6f, clip => clip.Appear(inIt[0], 0.1f, 0.4f));
        var tin = melt.Drop(Solder, CastingBench.Cup).Says(Line(54)).Sounds(HouseSounds.WaterDrop).Plays(0.6f, clip => clip.Appear(inIt[1], 0.1f, 0.4f));
        shape.Drop(Polish, CastingBench.Tray).Says(Line(55)).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Appear(sand[0]));
        // The cutter starts 170 above the sand and lands at 0.4 s. The print is shown at that
        // moment, still under the cutter, and comes to light when the cutter is lifted away from
        // 0.6 s on.
        var form = shape.Drop(Cutter, CastingBench.Tray).Says(Line(56)).SaysFirst(Line(55)).Sounds(InterfaceSounds.WoodKnock).Plays(1, clip => clip
            .Show(sand[1]).Shift(sand[1], 0, 170, 0, 0).Shift(sand[1], 0, 0, 0, 0.4f, Ease.InQuad).Show(sand[2], 0.4f).Shift(sand[1], 60, 240, 0.6f, 1).Hide(sand[1], 1));
        // Waits for the last drop of each row. As both rows keep their order, these two stand for
        // all four.
        var ready = Once(view, tin, form);
        var tag = view.Collectable(BlankTag, CastingBench.Tag).Hidden();
        tag.Taken.Says(Line(58));
        var (burner, molten, pours, filled) = (view.Part(CastingBench.Fire).Hidden(), view.Part(CastingBench.Molten).Hidden(), view.Part(CastingBench.Pours).Hidden(), view.Part(CastingBench.Filled).Hidden());
        // The burner can be used once ready is reached. It rises from 200 below, and the tags and
        // the solder are hidden at 2.2 s, when the molten tin has fully appeared over them. From
        // 2.7 to 4.4 s the tipped crucible takes the place of the standing one. The tag fades in
        // from 5 s and the glowing print goes from 5.4 s, overlapping, so the sand never looks
        // empty between them. The last change ends at 6.3 s, within the 6.4 s of the clip.
        StepsIn(32, ready).Drop(Burner, ready.Over(CastingBench.Fire)).Says(Line(57)).SaysFirst(Line(59)).Sounds(HouseSounds.Sparks).Plays(6.4f, clip => clip
            .Show(burner).Shift(burner, 0, -200, 0, 0).Shift(burner, 0, 0, 0, 0.5f).Appear(molten, 0.9f, 2.2f).Hide(inIt[0], 2.2f).Hide(inIt[1], 2.2f)
            .Hide(crucible, 2.7f).Vanish(molten, 2.7f, 2.75f).Show(pours, 2.7f).At(2.7f, Sound(WorkshopSounds.Pours).Play).Appear(filled, 3.1f, 4.2f).Hide(pours, 4.4f).Show(crucible, 4.4f).Vanish(burner, 4.4f, 4.7f)
            .At(4.8f, Sound(WorkshopSounds.Hot).Play).Appear(tag, 5, 6.2f).Vanish(filled, 5.4f, 6.3f));
        StrikeTheNumber();
    }

    /// <summary>Two blows. 48 is taken.</summary>
    private void StrikeTheNumber()
    {
        var blank = Container(8, BlankTag, AnvilView.Ground);
        var strike = StepsIn(41, blank);
        var plain = blank.Part(AnvilView.Blank);
        // The finished tag waits hidden on the anvil. It is created before the clip below, which
        // shows it after the second blow.
        var numbered = Empties(BlankTag, blank.Collectable(Tag49, AnvilView.Numbered).Hidden());
        numbered.Taken.Says(Line(61));
        var (four, pin) = (blank.Part(AnvilView.OnlyFour).Hidden(), blank.Part(AnvilView.Pin).Hidden());
        // One use of the punches plays both blows. The pin comes down from 190 above and hits at
        // 0.42 s, when the 4 appears; then it goes up and over, and hits again at 1.32 s, 74
        // pixels to the right. At 21 pixels to the centimetre that is 3.5 units, the step from the
        // first digit to the second. The tag with the 4 is hidden 0.02 s after the numbered one is
        // shown, so the tag does not flicker.
        strike.Drop(Punches, AnvilView.Blank).Says(Line(60)).Plays(2.2f, clip => clip.Show(pin).Shift(pin, 0, 190, 0, 0).Shift(pin, 0, 0, 0.2f, 0.42f, Ease.InQuad).At(0.42f, Sound(WorkshopSounds.Punched).Play).Show(four, 0.42f)
            .Shift(pin, 90, 190, 0.5f, 0.9f).Shift(pin, 74, 0, 1.1f, 1.32f, Ease.InQuad).At(1.32f, Sound(WorkshopSounds.Punched).Play).Hide(plain, 1.34f).Hide(four, 1.36f).Show(numbered, 1.34f).Shift(pin, 90, 260, 1.4f, 1.9f).Hide(pin, 1.9f));
    }
}

/// <summary>Somebody has eaten all but the tool.</summary>
internal sealed class BiscuitTinView() : WorkshopView(700, 560, centimetre: 17, above: 52, far: 150)
{
    private static readonly BiscuitTinView View = new();
    public static Painting Ground { get; } = View.Background("biscuit-tin");
    public static Painting Cutter { get; } = View.Part("cutter-among-crumbs");

    protected override void Build(Set set)
    {
        set.Reach = 10;
        set.Boards(Bench, 0, 16, 0, 90, 70, 3, 5);
        set.Shape(c =>
        {
            // Moves all that follows in this function to the table top at y = 16. The move is
            // undone when the function ends, so the numbers below count from the bottom of the
            // tin.
            using var there = c.At(0, 16, 0);
            Material red = Glaze(new(204, 72, 66));
            c.Turned(red, "M0 0L21 0L21.6 -15L20.4 -15L19.6 -2L0 -2Z", 0.4f);
            c.Turned(Ivory, "M0 -1.8L19.6 -1.8L19.6 -2.4L0 -2.4Z", 0.1f);
            c.Hoop(Gold, -15, 21, 0.8f);
            for (var i = 0; i < 46; i++)
            {
                // Spreads the crumbs evenly without chance: each is turned 2.4 radians further
                // than the last, and the square root keeps the middle from getting crowded. The
                // last one lies 17.8 out, inside the wall at 19.6. The picture is the same each
                // time it is made.
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var far = MathF.Sqrt(i / 46f) * 18;
                c.Ball(i % 3 == 0 ? Crumb : Crust, new(sin * far, -2.6f, cos * far), 0.4f + i * 7 % 5 * 0.22f);
            }
            foreach (var (x, z, turn) in new[] { (-9f, -8f, 30f), (10, 6, -50) })
                using (c.At(x, -3.2f, z, turn, -90))
                {
                    c.Cut(Crust.Lit(0.2f), WorkshopClay.Bone, 1.6f, 0.6f);
                    c.Ball(Crust, new(8, -1, 0), 3.6f, cut: true);                  // bitten
                }
        });
        set.Put(new(c =>        // its lid
        {
            c.Turned(Glaze(new(216, 84, 74)), "M0 0L22.4 0L22 -2.4L0 -4Z", 0.5f);
            c.Ball(Gold, new(0, -5, 0), 2.4f);
        }), -34, 16, 16);
        set.Apart("cutter-among-crumbs", Set.Lying(WorkshopFinds.Cutter, 20), 0, 13, 2, scale: 1.15f);
    }
}

/// <summary>Old friends: Rex, Bella, somebody whose name is worn away.</summary>
internal sealed class TagTinView() : WorkshopView(800, 560, centimetre: 16, above: 48, far: 150)
{
    private static readonly TagTinView View = new();
    public static Painting Ground { get; } = View.Background("tin-of-tags");
    public static Painting Tags { get; } = View.Part("a-handful-of-old-tags");

    protected override void Build(Set set)
    {
        set.Reach = 10;
        set.Boards(Bench, 0, 16, 0, 90, 70, 3, 5);
        set.Box(Tin, 0, 14.6f, 0, wide: 52, deep: 34, high: 13, thick: 1.2f, lining: Makings.Dark.Lit(0.2f));
        set.Shape(c =>
        {
            // The fractions of i * 0.7549 and i * 0.5698 scatter the tags without a random
            // generator. Tag 1 lands at x 0.7549 * 46 - 23 = 11.7 and z 0.5698 * 28 - 14 = 2.0.
            // The ranges of 46 and 28 keep the middles of the tags inside a tin of 52 by 34.
            for (var i = 0; i < 26; i++)
                using (c.At(i * 0.7549f % 1 * 46 - 23, 13.6f - i % 3 * 0.3f, i * 0.5698f % 1 * 28 - 14, i * 50, -82 + i % 3 * 6, 0, 0.55f))
                    WorkshopFinds.OldTag(c, i);
            c.Raise(Black, "THANK YOU", new(0, 13, 18.4f), 5, 0.3f);
        });
        set.Apart("a-handful-of-old-tags", WorkshopFinds.OldTags, 2, 13, 3);
    }
}

/// <summary>A crucible, a tray of sand, and on the wall what comes after what.</summary>
internal sealed class CastingBench() : WorkshopView(808, 640, centimetre: 12, above: 20, far: 190)
{
    /// <summary>
    /// The height of the bench top and the places of crucible and tray. The pictures of each stage
    /// are laid over one another, so they must take their positions from here to stay in line.
    /// </summary>
    private const float Top = 24, CupX = -24, TrayX = 19, TrayZ = 6;

    /// <summary>
    /// Static fields are filled from top to bottom, so these stand before View, whose Build reads
    /// them.
    /// </summary>
    private static readonly Material Glow = new(new(255, 156, 64), Grain.None, 1, 0, 0.6f) { Glow = 0.8f }, Slate = new(new(64, 58, 82), Grain.Stone, 1, 0.3f);

    private static readonly CastingBench View = new();
    public static Painting Ground { get; } = View.Background("casting-bench");
    public static Painting Cup { get; } = View.Part("crucible");
    public static Painting[] InTheCup { get; } = [View.Part("tags-in-the-crucible"), View.Part("solder-on-the-tags")];
    /// <summary>
    /// A Detail and not a Part: the tray stays in the background picture, and set.Named gives it
    /// the name under which things can be dropped on it.
    /// </summary>
    public static Painting Tray { get; } = View.Detail("tray-of-sand");
    public static Painting[] OnTheSand { get; } = [View.Part("smooth-sand"), View.Part("cutter-in-the-sand"), View.Part("print-of-a-bone")];
    public static Painting Fire { get; } = View.Part("burner-below-the-crucible");
    public static Painting Molten { get; } = View.Part("molten-tin");
    public static Painting Pours { get; } = View.Part("crucible-pours");
    public static Painting Filled { get; } = View.Part("print-full-of-tin");
    public static Painting Tag { get; } = View.Part("blank-tag-in-the-sand");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        set.Shape(c =>
        {
            c.Block(Soot.Lit(-0.3f), new(0, 0, -27), new(130, 100, 3), 1);
            c.Block(Bench.Lit(-0.1f), new(0, -15, -25), new(98, 31, 2), 1);
            c.Block(Slate, new(0, -15, -24.2f), new(94, 27, 2), 0.6f);
            Steps(c);
        });
        set.Boards(Bench, 0, Top, 0, 130, 54, 4, 4);
        set.Named("tray-of-sand", new(c =>
        {
            c.Put(SandTray);
            // Lumps on sand that nobody has smoothed yet, scattered by fractions as in the tin of
            // tags. They keep to 34 by 18, a little less than the sand in the tray.
            for (var i = 0; i < 60; i++)        // rough
                c.Ball(Sand.Lit(i % 3 * 0.08f - 0.1f), new(i * 0.7549f % 1 * 34 - 17, -5.6f, i * 0.5698f % 1 * 18 - 9), 0.5f + i % 4 * 0.2f);
        }), TrayX, Top, TrayZ);
        set.Put(Finds.Lantern, -50, Top, -4, 16, scale: 1.2f);
        set.Put(Finds.Glove, 53, Top, 10, -20, scale: 0.9f);
        set.Put(Tripod, CupX, Top, 0, scale: 1.15f);            // it stays when the crucible pours
        // Its top is at -6.6, above the tray's own sand at -5.7, so it lies over the rough surface
        // instead of changing the background.
        set.Apart("smooth-sand", new(c => c.Block(Sand.Lit(0.1f), new(0, -5.4f, 0), new(36.6f, 2.4f, 20.6f), 0.6f)), TrayX, Top, TrayZ);
        set.Apart("cutter-in-the-sand", Set.Lying(WorkshopFinds.Cutter), TrayX, Top - 6, TrayZ, scale: 1.25f);
        Lies(set, "print-of-a-bone", Sand.Lit(-0.36f), 0.5f);
        // The same bone in the same place as the print, but 0.9 high instead of 0.5, so the tin
        // covers the print when it fades in.
        Lies(set, "print-full-of-tin", Glow, 0.9f);
        set.Apart("blank-tag-in-the-sand", Set.Lying(WorkshopFinds.BlankTag), TrayX, Top - 6.4f, TrayZ, scale: 1.25f);
        set.Apart("burner-below-the-crucible", new(c =>
        {
            c.Turned(Brass, "M0 0L5 0L5 -4L2 -5L0 -5Z", 0.4f);
            using (c.At(0, -5, 0, scale: 0.46f))
                c.Cut(new(new(110, 176, 255), Grain.None) { Glow = 0.8f }, "M0 0C-6 -2 -5 -7 -2 -9C-2 -12 1 -13 1 -16C6 -11 6 -2 0 0Z", 5, 1.6f);
        }), CupX, Top, 2);
        set.Apart("crucible", Crucible, CupX, Top, 0, scale: 1.15f);
        set.Apart("tags-in-the-crucible", new(c => InCup(c, hasSolder: false)), CupX, Top, 0, scale: 1.15f);
        // Shows the tags as well as the solder, so this picture can simply fade in over the one
        // before.
        set.Apart("solder-on-the-tags", new(c => InCup(c, hasSolder: true)), CupX, Top, 0, scale: 1.15f);
        // Sits 30 above the bench. The rim of the crucible is at 28 * 1.15 = 32.2, so the surface
        // stays about 2 below it.
        set.Apart("molten-tin", new(c => c.Turned(Glow, "M0 0L10 0L10.4 -1.6L0 -2.4Z", 0.4f)), CupX, Top - 30, 0);
        set.Apart("crucible-pours", new(c =>
        {
            using (c.At(0, 0, 0, 0, 0, 74))
            {
                // The outline of the crucible moved down by 26: its foot goes from -13 to 13 and
                // its rim from -28 to -2. That puts the turning point close under the rim, so the
                // cup tips by 74 degrees around its mouth and not around its foot.
                c.Turned(Clayware, "M0 13L6 13C10 10 11 4 10.6 -2L9.2 -2C9.4 4 8.4 8 5 10.6L0 10.6Z", 0.6f);
                c.Turned(Glow, "M0 3L9.4 3L9.4 1L0 1Z", 0.2f);
            }
            // The stream ends at x 6 + 13 = 19 and y -15 + 31 = 16, which is the middle of the
            // tray, just above the print at 17.3. If the cup or the tray moves, this curve has to
            // be aimed again.
            c.Bend(Glow, 1.7f, 1.1f, 0, new(5, 8, 0), new(11, 13, 1), new(13, 22, 2), new(13, 31, 2));
        }), TrayX - 13, Top - 39, TrayZ - 2);
    }

    /// <summary>Whoever casts works by lantern light.</summary>
    protected override void Air(Scenery s) => s.InAir(p =>
    {
        p.Glow(70, 640, 330, new(255, 176, 90), 0.36f);
        p.Glow(330, 700, 420, new(255, 150, 70), 0.18f);
    });

    /// <summary>With the crucible, whose rim is before them.</summary>
    private static void InCup(Clay c, bool hasSolder)
    {
        c.Put(Crucible);
        // Both stages begin with the same crucible and tags, so nothing shifts when the second
        // picture covers the first.
        using (c.At(0, -24, 0, scale: 0.56f))
            c.Put(WorkshopFinds.OldTags);
        if (!hasSolder)
            return;
        c.Ball(WorkshopFinds.Violet, new(0, -26.4f, 0), new Vector3(5.6f, 2, 4.6f));
        c.Ball(WorkshopFinds.Violet.Lit(0.14f), new(1, -27.4f, 1), new Vector3(2.8f, 1.4f, 2.4f), join: 1);
    }

    /// <summary>
    /// Lays a flat bone into the tray. Top - 6.7 is 0.1 above the smooth sand, whose top is at Top
    /// - 6.6; any lower and the sand would swallow the print.
    /// </summary>
    private static void Lies(Set set, string name, Material m, float high) => set.Apart(name, new(c =>
    {
        using (c.At(0, 0, 0, nod: -90, scale: 1.25f))
            c.Cut(m, WorkshopClay.Bone, high, 0.3f);
    }), TrayX, Top - 6.7f, TrayZ);

    /// <summary>In chalk: tags into the pot; a bone into the sand; fire; and pour.</summary>
    private static void Steps(Clay c)
    {
        Material chalk = new(new(236, 230, 216), Grain.None), violet = new(new(190, 146, 240), Grain.None), green = new(new(170, 226, 150), Grain.None), red = new(new(255, 150, 96), Grain.None);
        for (var i = 0; i < 4; i++)
        {
            // The four drawings stand 23 apart, from -34.5 to 34.5. The shift is undone at the end
            // of each round, so they do not add up.
            using var there = c.At(i * 23 - 34.5f, -17, -22.8f);
            c.Raise(chalk, $"{i + 1}", new(-8, -4.6f, 0), 5.6f, 0.4f);
            // An arrow to the next drawing, left out after the fourth, as nothing follows it.
            if (i < 3)
                c.Bend(chalk, 0.4f, 0.4f, 0, new(8.6f, 0, 0), new(13.4f, 0, 0), new(11.8f, -1.6f, 0), new(13.4f, 0, 0), new(11.8f, 1.6f, 0));
            // The pot is in the first, third and fourth drawing, and is tipped by 60 degrees in
            // the last. The second is about the tray.
            if (i is 0 or 2 or 3)
                using (c.At(0, 4, 0, 0, 0, i == 3 ? 60 : 0))
                    c.Bend(chalk, 0.5f, 0.5f, 0, new(-5, -4, 0), new(-4, 2, 0), new(0, 4, 0), new(4, 2, 0), new(5, -4, 0));
            if (i == 0)
            {
                c.Ball(chalk, new(-2, -4, 0), new Vector3(1.9f, 1.9f, 0.3f));
                c.Heart(chalk, new(3, -5, 0), 1.9f);
                c.Sign(violet, "flame", new(0, 4, 0), 4.6f, 0.4f);
            }
            else if (i == 1)
            {
                c.Block(green, new(0, 6.4f, 0), new(16, 1, 0.4f), 0.2f);
                using (c.At(0, -0.4f, 0, scale: 0.8f))
                {
                    c.Cut(chalk, WorkshopClay.Bone, 0.5f, 0.1f);
                    // A smaller bone in the colour of the slate, laid on the chalk one, leaves
                    // just an outline: the cutter is hollow.
                    c.Cut(Slate, WorkshopFinds.InnerBone, 0.8f, 0.1f);
                }
            }
            else if (i == 2)
                c.Sign(red, "flame", new(0, 11, 0), 5, 0.4f);
            else
                c.Bend(red, 0.7f, 0.5f, 0, new(6, 2, 0), new(7.4f, 5, 0), new(7.4f, 9.6f, 0));
        }
    }
}

/// <summary>A block of wood on a table of leather: here something gets its number.</summary>
internal sealed class AnvilView() : WorkshopView(1000, 640, centimetre: 21, above: 34, far: 150)
{
    /// <summary>
    /// The height that the tags and the punch are placed by. The wooden block stands at 16 and is
    /// 11.6 high, so its surface is at 4.4; the rings drawn at Top + 0.3 lie just on it. A block of
    /// another height needs another Top.
    /// </summary>
    private const float Top = 4;

    private static readonly AnvilView View = new();
    public static Painting Ground { get; } = View.Background("anvil-for-tags");
    public static Painting Blank { get; } = View.Part("tag-on-the-anvil");
    public static Painting OnlyFour { get; } = View.Part("tag-with-a-four");
    public static Painting Numbered { get; } = View.Part("tag-49-on-the-anvil");
    public static Painting Pin { get; } = View.Part("punch-comes-down");

    protected override void Build(Set set)
    {
        set.Reach = 9;
        set.Boards(Bench, 0, 17, 0, 80, 60, 3, 5);
        set.Shape(c =>
        {
            c.Block(Leather, new(0, 16.4f, 2), new(58, 1.4f, 34), 0.5f);
            c.Turned(new(0, 16, 0), Bench.Lit(0.12f), "M0 0L17.4 0L16.6 -6L17 -11.6L0 -11.6Z", 0.8f);       // a slice of a tree
            foreach (var ring in new[] { 4f, 8, 12, 15 })
                c.Hoop(Bench.Lit(-0.12f), Top + 0.3f, ring, 0.3f);
            for (var i = 0; i < 7; i++)
                c.Ball(Tin.Lit(i % 2 * 0.2f), new(i * 8 - 22, 15.4f, 13 + i % 3 * 2), 0.5f);
        });
        set.Put(Finds.Hammer, 29, 15.6f, 8, 0, -80, 30, 0.7f);
        set.Put(new(c =>        // who has a number already
        {
            using var lies = c.At(0, 0, 0, 16, -90);
            c.Block(Ivory, default, new(12, 15, 0.5f), 0.2f);
            for (var i = 0; i < 3; i++)
            {
                // Writes 46, 47 and 48, a paw beside each, so the next free number is 49.
                c.Raise(Black, $"{46 + i}", new(-2, -2.4f + i * 4.4f, 0.3f), 4, 0.2f, Writing.OldHand);
                c.Sign(Glaze(Red), "paw-print", new(3.4f, -3.8f + i * 4.4f, 0.3f), 2.8f, 0.2f);
            }
        }), -24.4f, 15.4f, 0);
        Tag(set, "tag-on-the-anvil", "");
        // The space keeps the text as long as "49", so the 4 holds its place when the second digit
        // comes.
        Tag(set, "tag-with-a-four", "4 ");
        Tag(set, "tag-49-on-the-anvil", "49");
        // Stands at x -2.4, over the first digit; the clip moves it to the right for the second.
        // The point is at 0 and the shaft goes up from there, so the resting place is the moment
        // of the blow.
        set.Apart("punch-comes-down", new(c =>
        {
            c.Rod(WorkshopFinds.Pewter.Lit(0.1f), 1.1f, 1.7f, 0, default, new(0, -4, 0), new(0, -17, 0));
            c.Ball(Gold, new(0, -17, 0), new Vector3(2.2f, 1, 2.2f));
        }), -2.4f, Top - 2, 1);
    }

    /// <summary>
    /// The three stages differ in the number alone. Shape, tilt and place are shared, so swapping
    /// one picture for another looks like a change on a single tag. An empty number leaves the tag
    /// blank.
    /// </summary>
    private static void Tag(Set set, string name, string number) => set.Apart(name, new(c =>
    {
        using var lies = c.At(0, 0, 0, nod: -74);
        c.Cut(WorkshopFinds.Pewter, WorkshopClay.Bone, 1.5f, 0.5f);
        c.Ring(WorkshopFinds.Pewter.Lit(0.14f), new(0, -3, 0), 1.5f, 0.5f);
        if (number != "")
            c.Raise(Black, number, new(0, 1.9f, 0.8f), 5.2f, 0.3f);
    }), 0, Top - 2.6f, 0, scale: 1.5f);
}
