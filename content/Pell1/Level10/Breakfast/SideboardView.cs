/*
 * Runs the sideboard from its locked doors to the last bite of toast. AtSideboard builds the
 * close-up, a nearer one for the lock, and a chain of steps in fixed order: doors open, toaster
 * turned round, then bread, butter and jam dropped in. SideboardView models and paints each state
 * as a picture of its own, and the clips swap these pictures, so their places and the clips'
 * distances have to agree. HatKeypad is the lock, and its answer is to be read from LaidTable.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_10;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtSideboard()
    {
        var sideboard = ZoomShot(12, breakfast.Area("sideboard", 1082, 462, 336, 300), SideboardView.Ground);
        // Built here because the last step below hides the laid table along with the sideboard.
        var table = AtLaidTable();

        var breakfastAtNight = StepsIn(23, sideboard);
        var open = breakfast.Part(BreakfastRoom.SideboardOpen).Hidden();
        var onShelf = breakfast.Part(BreakfastRoom.ToastInTheSideboard).Hidden();
        var back = sideboard.Part(SideboardView.ToasterBack).Hidden();
        // A group, so that one move, fade or scale carries the pale slice and the brown one
        // together. It is made before the toaster and so lies behind it, which lets the slice sink
        // out of sight.
        var toast = sideboard.Group("slice in the slots").Hidden();
        toast.Object.Add<Group>();
        var slice = toast.Part(SideboardView.Toast).Object;
        var brown = toast.Part(SideboardView.Browned).Hidden();
        var toaster = sideboard.Part(SideboardView.Toaster).Hidden();
        var hot = sideboard.Part(SideboardView.HotToaster).Hidden();
        var warm = sideboard.Area("warm toaster", SideboardView.Toaster.Area).Says("Pell_L10_Warm").Hidden();
        var plate = sideboard.Part(SideboardView.Plate).Hidden();
        var served = sideboard.Group("toast on its plate").Hidden();
        served.Object.Add<Group>();
        served.Part(SideboardView.Served);
        // Index 0 is butter and 1 is jam. Both belong to the served group, so they rise with the
        // toast when it is lifted.
        var spread = new[] { SideboardView.Buttered, SideboardView.Jammed }.Select(part => served.Part(part).Hidden()).ToList();
        // Kept outside the served group, which vanishes at the first bite. They are painted Lift
        // above the plate, at 762 - 160 = 602, just where the lifted toast has stopped, so the
        // swap doesn't jump.
        var bites = SideboardView.Bites.Select(part => sideboard.Part(part).Hidden()).ToList();
        var doors = sideboard.Part(SideboardView.Doors).Says("Pell_L10_SideboardShut");
        var asFound = sideboard.Part(SideboardView.WheelsAsFound);
        // A second, nearer view of the same ground. It needs its own copy of the doors, since the
        // parts of the first view aren't in it.
        var wheels = ZoomShot(13, sideboard.Area("lock of the sideboard", SideboardView.Lock), SideboardView.Ground);
        wheels.Part(SideboardView.Doors);
        wheels.Greets(Play("Hats"));
        var hats = new HatKeypad();
        // The picture of the doors already has the solved hats painted on. The part asFound covers
        // them with four wheels at 0 for as long as it is shown.
        sideboardLock = Lock(2, wheels, hats, script.BG2_SolvingComplete).Tips(13, 2).Lacks("Pell_L10_NoCode_Hats").AsFound(asFound);
        sideboardLock.Clue(Step(6, 0)).KnownAs("BG 1 Solving Clue Viewed");
        script.solvingBtn = wheels.Trigger.Object;

        breakfastAtNight.Automatic().Says("Pell_L10_SideboardShut").Sounds(HouseSounds.DoorOpen)
            .Plays(0.8f, clip => clip.Show(back).Vanish(doors).Vanish(asFound)).Shows(open)
            .Completed.Says(Line(16));
        breakfastAtNight.Click(back).Says("Pell_L10_ToastersBack").Sounds(HouseSounds.MetalClang)
            .Plays(0.6f, clip => clip.Vanish(back).Appear(toaster).Appear(plate, 0.3f))
            .ThenNext();
        // It goes down pale, comes up brown, jumps as high as it can, and lands on the plate.
        Vector2 Up(float height) => new(0, height);
        // Heights for Up count upwards, against the paintings, where y grows downwards. The moves
        // are places measured from where the toast was painted, not steps added up: 120 above, 200
        // below, 130 above, then the plate.
        breakfastAtNight.Drop(Bread, SideboardView.Slots).Later().Says(Line(17)).SaysFirst("Pell_L10_WantsToast")
            .Sounds(HouseSounds.LockNotch)
            .Plays(4.8f, clip =>
            {
                // The two toasters overlap at both changes. The hot one is there by 0.9 before the
                // plain one fades, and the plain one is back by 3.55 before the hot one goes;
                // otherwise the slice behind would show for a moment.
                clip.Move(toast, Up(120), until: 0).Appear(toast, 0, 0.1f)
                    .Move(toast, Up(-200), 0.2f, 0.8f, Ease.InQuad).At(0.8f, Sound(HouseSounds.MetalClang).Play)
                    .Appear(hot, 0.8f, 0.9f).Fade(toaster, 0, 0.9f, 0.95f).Fade(toaster, 1, 3.5f, 3.55f);
                // Each shake takes 0.1 and the next begins 0.13 after the last. The eighteenth
                // runs from 3.31 to 3.41, just before the toaster is set straight at 3.42; more
                // shakes would run into that.
                for (var i = 0; i < 18; i++)
                    clip.Turn(hot, i % 2 == 0 ? 0.5f : -0.5f, 1.1f + i * 0.13f, 1.2f + i * 0.13f);
                // The slice turns brown at 2.4, while it is down behind the toaster and nobody
                // sees the change. At the end, served is in place by 4.55 before the flying toast
                // fades, so the plate is never empty in between.
                clip.Turn(hot, 0, 3.42f, 3.52f).Appear(brown, 2.4f, 2.5f).At(3.6f, Sound(PensionSounds.Toast).Play)
                    .Vanish(hot, 3.55f, 3.65f).Move(toast, Up(130), 3.6f, 3.9f).Turn(slice, 0, 3.6f, 3.7f)
                    .Move(toast, SideboardView.ToThePlate, 4, 4.5f, Ease.InQuad)
                    .Scale(toast, SideboardView.OnThePlate, 4, 4.5f).Appear(served, 4.5f, 4.55f)
                    .Vanish(toast, 4.55f, 4.6f);
            }).Shows(served, onShelf, warm).ThenNext();
        // The shut jar gets an answer of its own here and in the next step, because only the jam
        // taken out of it can be spread.
        breakfastAtNight.Drop(Butter, SideboardView.PlaceOfThePlate).Later().Says(Line(18)).SaysFirst("Pell_L10_ButterLater")
            .Refuses("Pell_L10_LidOn", JamJar).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(spread[0])).ThenNext();
        // And a bite, at last. And another one.
        breakfastAtNight.Drop(Jam, SideboardView.PlaceOfThePlate).Later().Says(Line(19)).SaysFirst(Line(18))
            .Refuses("Pell_L10_LidOn", JamJar).Sounds(HouseSounds.Cloth)
            .Plays(5, clip => clip.Appear(spread[1], 0, 0.5f)
                .Move(served, Up(SideboardView.Lift), 0.9f, 1.5f, Ease.InOutSine).At(1.8f, Sound(PensionSounds.Bite).Play)
                .Vanish(served, 1.8f, 1.85f).Appear(bites[0], 1.8f, 1.85f)
                .At(2.7f, Sound(PensionSounds.Bite).Play).Vanish(bites[0], 2.7f, 2.75f).Appear(bites[1], 2.7f, 2.75f)
                .At(3.5f, Sound(PensionSounds.Bite).Play).Vanish(bites[1], 3.5f, 3.6f)
                .At(3.6f, Hub.ShowAlphaText, "Pell_L10_Eaten")).Hides(onShelf, table, sideboard).ThenCloses(0.2f)
            .Started.Calls(script.ShowTaskOneCompleted);
    }
}

/// <summary>The sideboard: first two doors and a lock, then a toaster on felt.</summary>
internal sealed class SideboardView() : SmallSet(PensionLight.Breakfast, centimetre: 11, above: 8, far: 200)
{
    /// <summary>
    /// Has to come before the paintings, whose initialisers call it; static fields are set in the
    /// order they are written.
    /// </summary>
    private static readonly SideboardView View = new();
    public static Painting Ground { get; } = View.Background("sideboard-view");
    public static Painting ToasterBack { get; } = View.Part("sideboard-toaster-back");
    public static Painting Toaster { get; } = View.Part("sideboard-toaster");
    public static Painting HotToaster { get; } = View.Part("sideboard-hot-toaster");
    public static Painting Toast { get; } = View.Part("sideboard-toast");
    public static Painting Browned { get; } = View.Part("sideboard-browned");
    public static Painting Plate { get; } = View.Part("sideboard-plate");
    public static Painting Served { get; } = View.Part("sideboard-served");
    public static Painting Buttered { get; } = View.Part("sideboard-buttered");
    public static Painting Jammed { get; } = View.Part("sideboard-jammed");
    public static IReadOnlyList<Painting> Bites { get; } = [View.Part("sideboard-bite-0"), View.Part("sideboard-bite-1")];
    public static Painting Doors { get; } = View.Part("sideboard-doors");
    public static Painting WheelsAsFound { get; } = View.Part("sideboard-wheels-as-found");

    /// <summary>The lock on the doors.</summary>
    public static readonly SKRectI Lock = SKRectI.Create(450, 330, 360, 190);

    /// <summary>Where slices go in, and come out.</summary>
    public static readonly SKRectI Slots = SKRectI.Create(220, 200, 490, 500);

    public static readonly SKRectI PlaceOfThePlate = SKRectI.Create(740, 570, 330, 230);

    /// <summary>How high the toast is held for a bite.</summary>
    public const int Lift = 160;

    /// <summary>How large a slice is there, beside one in the slots.</summary>
    public const float OnThePlate = 0.76f;

    /// <summary>From the slots, about the middle of the picture.</summary>
    public static readonly System.Numerics.Vector2 ToThePlate = new(410, -356);

    /// <summary>
    /// Plated lies 455 to the right of InTheSlots and 372 below, yet ToThePlate only moves by 410
    /// and 356. Shrinking to OnThePlate around the middle of the picture brings the foot the rest
    /// of the way. Change any of these and the toast jumps when the served one replaces it.
    /// </summary>
    private static readonly SKPoint InTheSlots = new(450, 390), Plated = new(905, 762);

    /// <summary>How brown a slice comes out of the toaster.</summary>
    public const float Brown = 0.8f;

    /// <summary>
    /// Size of a centimetre for the slices alone, larger than the 11 of the set around them. In the
    /// slots it is used whole; on the plate it comes to 20.6 * 0.76, about 15.7.
    /// </summary>
    private const float Centimetre = 20.6f;

    protected override void Build(Set set)
    {
        var mint = PensionLight.Mint;
        set.Shape(c =>
        {
            c.Case(mint, new(0, 0, -12), new(124, 92, 46), wall: 5);
            c.Block(mint.Lit(0.1f), new(0, 27.6f, -4), new(116, 4, 54), 1);
            c.Block(mint.Lit(0.06f), new(0, -23, -24), new(114, 3, 20), 1);
            c.Block(Cloth(new(176, 62, 78)), new(0, 25.4f, 2), new(76, 1.4f, 26), 0.6f);
        });
        foreach (var (x, i) in new[] { (-44f, 0), (-16, 1), (14, 2), (43, 3) })
            set.Shape(c =>                                                       // her good china
            {
                using var place = c.At(x, -24.6f, -24);
                // Only the first and third place get a pile, of five plates in two colours by
                // turns. The loop runs zero times for the others, which get a single bowl below.
                for (var plate = 0; plate < (i % 2 == 0 ? 5 : 0); plate++)
                    using (c.At(0, -plate * 1.4f, 0))
                        c.Turned(plate % 2 == 0 ? PensionLight.China : Glaze(new(112, 144, 196)), "M0 0L5 0L10 -1.6L10 -2.2L5 -0.8L0 -0.8Z", 0.3f);
                if (i % 2 == 1)
                    c.Turned(Glaze(i == 1 ? new(206, 96, 86) : new(226, 178, 92)), "M0 0L4 0L7.4 -7L6.8 -7L3.6 -1L0 -1Z", 0.3f);
            });
        set.Put(Finds.SugarBowl, 46, 25.4f, -14, turn: 24, scale: 1.1f);
        set.Put(Finds.Mug, -49, 25.4f, -16, turn: 140, scale: 1.1f);
        set.Shape(c =>          // of yesterday's toast
        {
            // 61 is prime and larger than 34, so no two crumbs share an x. They lie between -30
            // and 30, the same at each painting.
            for (var i = 0; i < 34; i++)
                c.Ball(new(new SKColor(206, 150, 82).Lit(i % 3 * 0.1f - 0.1f), Grain.Stone), new(-30 + i * 17 % 61, 24.6f, 4 + i * 11 % 13), 0.3f + i % 3 * 0.14f);
        });
        set.Apart("sideboard-doors", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Door(mint.Lit(0.04f), new(side * 52, 44, 16), side, 53, 92, 0);
            c.Block(HatKeypad.Paint, new(0, -2.6f, 20), new(30, 16, 2.4f), 1.8f);
            c.Bolts(Steel, new(0, -2.6f, 21.2f), 27, 13, 0.7f);
        }), 0, 0, 0);
    }

    protected override void Air(Scenery s)
    {
        s.Apart("sideboard-toaster-back", p =>
        {
            BreakfastRoom.Toaster(p, 630, 672, 300);
            p.Later(q => q.Glow(560, 442, 60, SKColors.White, 0.5f));
        });
        s.Apart("sideboard-toaster", p => BreakfastRoom.Toaster(p, 450, 700, 350));
        // Same place and size as the plain toaster, so that the two can be exchanged in the clip
        // without a jump.
        s.Apart("sideboard-hot-toaster", p => p.Put(Furnishings.HotToaster, 450, 700, 350));
        Slice(s, "toast", InTheSlots, 1, PensionThings.SliceOfToast());
        Slice(s, "browned", InTheSlots, 1, PensionThings.SliceOfToast(Brown));
        s.Apart("sideboard-plate", p =>
        {
            p.Form(Paths.Oval(new SKRect(746, 724, 1064, 788)), PensionLight.China, 8, 8);
            p.Line(Paths.Oval(new SKRect(784, 734, 1026, 774)), new(72, 108, 176), 4);
        });
        Slice(s, "served", Plated, OnThePlate, PensionThings.SliceOfToast(Brown));
        Slice(s, "buttered", Plated, OnThePlate, PensionThings.SliceOfToast(Brown, hasButter: true));
        // Each state is a whole slice at the same place, not just its spread, so the later picture
        // simply covers the earlier one.
        Slice(s, "jammed", Plated, OnThePlate, PensionThings.SliceOfToast(Brown, hasButter: true, hasJam: true));
        // Somebody was hungry.
        for (var bite = 0; bite < 2; bite++)
            Slice(s, $"bite-{bite}", Plated - new SKSize(0, Lift), OnThePlate,
                PensionThings.SliceOfToast(Brown, hasButter: true, hasJam: true, bite + 1));
        // Carries the name of the doors modelled in Build, so the prints, the wheels and the
        // keyhole belong to the same picture and go when the doors go.
        s.Apart("sideboard-doors", p =>
        {
            // Jam, on fingers that couldn't wait either.
            foreach (var (x, y, turn) in new[] { (864f, 566f, -24f), (900, 536, -12), (944, 530, 0), (984, 548, 14), (846, 636, -62) })
                using (p.At(x, y, turn))
                using (var print = Paths.Oval(new SKRect(-14, -21, 14, 21)))
                {
                    p.SoftFill(print, new SKColor(120, 34, 84).Fade(0.62f), 2);
                    for (var i = 0; i < 3; i++)
                        p.Line(Paths.Parse($"M-9 {i * 9 - 6}C-4 {i * 9 - 13} 4 {i * 9 - 13} 9 {i * 9 - 6}"), new SKColor(214, 150, 190).Fade(0.5f), 2);
                }
            // The solved hats, as in the code of HatKeypad. Change that code and these four
            // numbers have to follow.
            Wheels(p, 4, 2, 1, 0);
            p.Swallow(Lock.MidX, Lock.Top + 28, 32, new(92, 56, 36), 1.4f);
        });
        s.Apart("sideboard-wheels-as-found", p => Wheels(p, 0, 0, 0, 0));
    }

    private static void Wheels(Painter p, params int[] hats)
    {
        foreach (var (i, hat) in hats.Index())
        {
            // Each window is 68 wide and the next begins 80 further on, which leaves gaps of 12.
            // Four of them run from 476 to 784, 26 inside the lock at either end, and each hat is
            // centred at 26 + 34 = 60.
            p.Fill(Paths.Rect(Lock.Left + 26 + i * 80, Lock.Top + 56, 68, 104), new(236, 220, 182), 8);
            Furnishings.EggHat(p, hat, Lock.Left + 60 + i * 80, Lock.Top + 108, 58);
        }
    }

    private static void Slice(Scenery s, string name, SKPoint foot, float scale, Sculpture slice) =>
        s.Apart($"sideboard-{name}", p => p.PutAt(slice, foot.X, foot.Y, Centimetre * scale, Footing.Free));
}

/// <summary>The lock of the sideboard: whose egg wears which hat. Above the wheels stand armchair, high chair, rocking chair and
/// stool.</summary>
public sealed class HatKeypad() : Keypad("4210", LevelManager_10.HatKeypadSolved, hint: 43)
{
    internal static readonly Material Paint = Makings.Glaze(new(226, 92, 92));

    /// <summary>
    /// Hats are numbered from 0 to 5, so no digit of the code may be higher than 5.
    /// </summary>
    private const int Hats = 6;

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, Hats)
            .Select(hat => KeypadPaintings.Face($"hat-keypad-{hat}", hat, Hats,
                (p, i, y) => Furnishings.EggHat(p, i, KeypadPaintings.Width / 2f, y + 2, 78)))];

    /// <summary>
    /// Chair i stands over wheel i, and that makes the answer. In LaidTable.Places chair 0 has hat
    /// 4, chair 1 hat 2, chair 2 hat 1 and chair 3 hat 0, which reads 4210. The order of the
    /// chairs, Places and the code can only be changed together.
    /// </summary>
    protected override Painting Plate { get; } = PlateOf("hat-keypad-plate", PensionLight.Breakfast, Paint, wheels: 4, (p, i, x, y) =>
    {
        p.Sculpt(Paths.Rect(x - 68, y - 80, 136, 134), Makings.Glaze(new(252, 242, 218)));
        p.Sculpt(Paths.Rect(x - 68, y + 40, 136, 15), PensionLight.Mint);
        // One size for each chair, in the order of the wheels. A fifth wheel would need a fifth
        // entry, or the index runs out of range.
        p.Put(Furnishings.Chairs[i], x, y + 43, new[] { 92f, 116, 104, 56 }[i], Footing.Free);
        // This is called for each wheel, but one salt cellar is enough, so it is painted along
        // with the first.
        if (i == 0)
            p.Fit(Finds.Salt, Lock(4).X, 236, 170);
    }, floor: new(64, 122, 120), body: KeypadBody.Crest);
}
