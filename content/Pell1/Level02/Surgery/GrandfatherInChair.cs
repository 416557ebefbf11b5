using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void TeaForGrandfather()
    {
        surgery.Area("Grandfather after his jab", 780, 390, 290, 320).Says(Line(73));
        var lying = surgery.Area("Grandfather on his back", 650, 520, 420, 110).Says(Line(71));
        var grandfather = ZoomShot(31, surgery.Area("Grandfather", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        sitting.Hides(lying).Shows(grandfather);
        var steps = StepsIn(28, grandfather);
        grandfather.Part(GrandfatherInChair.Hand);
        var tea = grandfather.Part(GrandfatherInChair.Tea).Hidden();
        var key = grandfather.Collectable(WatchKey, GrandfatherInChair.WatchKey).Hidden();
        var drinks = steps.Drop(Cup, GrandfatherInChair.Hand).Later().Says(Line(34)).SaysFirst(Line(72))
            .Sounds(HouseSounds.GlassClink)
            .Plays(2, clip => clip.Appear(tea, until: 0.3f).Vanish(tea, 1.2f, 1.6f).Appear(key, 1.4f));
        drinks.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, DoctorsNote);
        drinks.Completed.Says(Line(36));
    }

    private void JabForGrandfather()
    {
        var again = UnderTheBiscuits();
        var noon = AtNoonClock();
        var bared = surgery.Group("bared arm");
        var grandfather = ZoomShot(38, bared.Area("Grandfather's arm", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        Zoom(31).Shows(grandfather);
        var steps = StepsIn(38, grandfather, inOrder: true);
        grandfather.Part(GrandfatherInChair.Arm);
        grandfather.Part(GrandfatherInChair.Saucer);
        var biscuit = grandfather.Part(GrandfatherInChair.Biscuit).Hidden();
        steps.Drop(Biscuit, GrandfatherInChair.Saucer).Says(Line(43)).Sounds(HouseSounds.GlassClink)
            .Plays(0.5f, clip => clip.Appear(biscuit));
        var full = grandfather.Part(GrandfatherInChair.Syringe).Hidden();
        var empty = grandfather.Part(GrandfatherInChair.EmptySyringe).Hidden();
        steps.Drop(Jab, GrandfatherInChair.Arm).Says(Line(44)).SaysFirst(Line(43))
            .Plays(LevelManager_.JabSeconds, clip => clip.Shift(full, 130, 96, until: 0)
                .Appear(full, until: 0.3f).Shift(full, 0, 0, 0.4f, 1, Ease.InOutSine)
                .At(1, Sound(HouseSounds.Cloth).Play).Appear(empty, 1.2f, 2).Vanish(full, 1.6f, 2))
            .Hides(bared).Shows(again, noon).ThenCloses(0).Started.Calls(script.CountForCutScene)
            .Says(Said(7));
    }
}

/// <summary>Grandfather's hand on the arm of the chair, and beside him a small table. Later his sleeve is rolled up.</summary>
internal sealed class GrandfatherInChair() : CloseUp(SurgeryLight.Surgery)
{
    private const float Centimetre = 15;

    private static readonly Pose Resting = Pose.Sitting with { Look = 24, Face = Feeling.Calm };

    private static readonly Sculpture Sleeved = TreatmentChairs.With(Resting).Seen(30, 26),
        Bared = TreatmentChairs.With(Resting, (c, pose) =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Rod(Puppets.Grandfather.Sleeves, 6.8f, 6.8f, 0, pose.Shoulder(side), pose.Elbow(side));
        }, Puppets.Grandfather with { Sleeves = Puppets.Grandfather.Skin }).Seen(30, 26);

    private static readonly GrandfatherInChair View = new();
    public static Painting Ground { get; } = View.Background("grandfather");
    public static Painting Hand { get; } = View.Part("grandfather-hand");
    public static Painting Tea { get; } = View.Part("grandfather-tea");
    public static Painting WatchKey { get; } = View.Part("grandfather-watch-key");
    public static Painting Arm { get; } = View.Part("grandfather-arm");
    public static Painting Saucer { get; } = View.Part("grandfather-saucer");
    public static Painting Biscuit { get; } = View.Part("grandfather-biscuit");

    public static Painting Syringe { get; } = View.Part("grandfather-syringe");
    public static Painting EmptySyringe { get; } = View.Part("grandfather-syringe-empty");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(new SKRect(0, 0, Width, 300), SurgeryMaterials.Cream, 0, depth: 0.4f);
            p.Blocks(new SKRect(0, 300, Width, Height), SurgeryMaterials.Mint, 96, 84, 4, 0, 0.05f, 5);
            p.Form(new SKRect(-20, 284, 1280, 312), SurgeryMaterials.PinkEnamel, 5);
            p.Hollow(Whole, 110, strength: 0.7f);
            p.Form(new SKRect(1010, 740, 1054, 900), SurgeryMaterials.Chrome, 6, upright: true);
            using (var edge = Paths.Oval(new SKRect(796, 636, 1268, 836)))
                p.Form(edge, SurgeryMaterials.PinkEnamel.Lit(-0.2f), 6, 20);
            using var top = Paths.Oval(new SKRect(796, 618, 1268, 812));
            p.Form(top, SurgeryMaterials.CreamEnamel, 8);
        });
        s.Apart("grandfather-hand", p => Sits(p, Sleeved));
        s.Apart("grandfather-tea", p => p.Put(Items.Cup, 1030, 760, 250));
        s.Apart("grandfather-watch-key", p => p.Put(Items.WatchKey with { Turn = -8 }, 1020, 756, 90, Footing.Lying));
        s.Apart("grandfather-arm", p => Sits(p, Bared));
        s.Apart("grandfather-syringe", p => AtTheArm(p, 0.66f));
        s.Apart("grandfather-syringe-empty", p => AtTheArm(p, 0.04f));
        s.Apart("grandfather-saucer", p => p.Put(Saucers.Mint, 1030, 772, 84));
        s.Apart("grandfather-biscuit", p => p.Put(Saucers.Biscuit, 1030, 738, 52, Footing.Free));
    }

    private static void Sits(Painter p, Sculpture seen) => p.PutAt(seen, 240, 1683, Centimetre, Footing.Free);

    /// <summary>The point of its needle is in the skin.</summary>
    private static void AtTheArm(Painter p, float fill) =>
        p.Put(new Prop(OriskasThings.Syringe(fill)) { Turn = -34 }, 760, 480, 70, Footing.Lying);
}

/// <summary>What stands on the small table, as one sees it from the chair.</summary>
internal static class Saucers
{
    private const float Above = 26;

    public static Sculpture Mint { get; } = new Sculpture(c =>
    {
        c.Turned(SurgeryMaterials.MintEnamel, "M0 0L4 0L9.6 -1.8L9.8 -2.4L0 -1Z", 0.25f);
        c.Hoop(SurgeryMaterials.CreamEnamel, -2.3f, 8.8f, 0.2f);
    }).Seen(0, Above);

    public static Sculpture Biscuit { get; } = new Sculpture(c =>
    {
        using (c.At(0, 0, 0, 0, -90, 0, 0.66f))
            c.Put(OriskasThings.Biscuit);
    }).Seen(0, Above);
}
