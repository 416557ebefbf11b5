/*
 * Sets up the puzzle of the ward door and paints its close-up. WardDoor takes pictures and drop
 * places from EyeDoor and strings them into one ordered chain: the music roll goes into the slot,
 * the handle onto the axle, a click on the handle plays the lullaby that shuts the eye, and a
 * click on the latch leaves the close-up. A separate automatic step swings the door in the room
 * open and shows the way into the ward. The close-up hangs in longWay, so that group has to exist
 * before WardDoor runs.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    /// <summary>Only a lullaby shuts its eye.</summary>
    private void WardDoor()
    {
        var (open, asleep) = (control.Part(ControlRoom.WardDoorOpen).Hidden(), control.Part(ControlRoom.EyeAsleep).Hidden());
        // Pivot x counts from the left, so 0.97 lies near the right edge, and the later squeeze to
        // 0.17 of the width draws the door toward that side instead of toward its middle.
        asleep.Object.Box!.MovePivot(new(0.97f, 0.5f));       // its hinges
        var way = control.Way("into the ward", ward, DoorPlace);
        intoWard = LeadsOn(way, 0).Hidden();
        intoWard.Clicked.Calls(script.BG3ButtonClick);
        var door = ZoomShot(14, longWay.Area("ward door", DoorPlace), EyeDoor.Ground);
        door.Greets(Line(14));
        var sing = StepsIn(14, door, inOrder: true);
        var (wide, shut) = (door.Part(EyeDoor.EyeLids[0]), door.Part(EyeDoor.EyeLids[^1]).Hidden());
        var (roll, handle, notes) = (door.Part(EyeDoor.DoorRoll).Hidden(), door.Part(EyeDoor.DoorHandle).Hidden(),
            door.Part(EyeDoor.DoorNotes).Hidden());
        // The handle turns about its pivot, which must therefore lie on the painted axle at (1000,
        // 630). It is a share of the width from the left and of the height from the bottom: a
        // picture 200 wide and 400 high, placed at (900, 530), would get 100 / 200 = 0.5 and 1 -
        // 100 / 400 = 0.75.
        handle.Object.Box!.MovePivot(EyeDoor.HandleAxle(EyeDoor.DoorHandle));
        var latch = door.Part(EyeDoor.DoorLatch);
        // Hidden until the lullaby step shows it, so the latch can't be lifted while the eye is
        // awake.
        var lift = door.Area("latch", 100, 570, 330, 240).Hidden();
        // The slot takes the roll alone. The handle, the two sheets and the unopened case each get
        // an answer of their own, which tells the player what is wrong.
        sing.Drop(MusicRoll, EyeDoor.Slot).Says(Line(15)).Refuses(Line(32), Handle)
            .Refuses("Pell_L7_DoorCantRead", SongSheet).Refuses("Pell_L7_NoSoup", SoupList)
            .Refuses("Pell_L7_CaseAndAll", MusicCase).Sounds(HouseSounds.Paper)
            .Plays(0.5f, clip => clip.Appear(roll));
        sing.Drop(Handle, EyeDoor.Axle).Says(Line(16)).SaysFirst(Line(32)).Sounds(HouseSounds.GearTurns)
            .Plays(0.5f, clip => clip.Appear(handle));
        sing.Click(handle).Sounds(ClinicSounds.Lullaby).Hides(wide).Shows(shut, asleep, lift).Plays(8, clip =>
        {
            clip.Appear(notes, 0.2f, 0.8f).Vanish(notes, 7, 7.6f);
            // Each of the seven seconds adds 1440 / 7 degrees, so the handle ends after four whole
            // turns and stands as it began. The notes sway between 0 and 30 sideways and drift 12
            // further each second.
            for (var i = 0; i < 7; i++)
                clip.Turn(handle, -(i + 1) * 1440 / 7f, i, i + 1, Ease.Linear)
                    .Shift(notes, i % 2 * 30, i * 12, i, i + 1, Ease.InOutSine);
            // The lid sinks, starts up, sinks deeper, and at last it only peeps once.
            (float, float, int, int)[] lids = [(1, 1.6f, 1, 3), (2.1f, 2.3f, 2, 0), (2.9f, 3.8f, 1, 5), (4.4f, 4.6f, 4, 2),
                (5, 6, 3, 7), (6.6f, 6.7f, 6, 5), (7, 7.5f, 6, 8)];
            // Each row runs through the pictures from first to last, both included, evenly spread
            // between its two times. The row (1, 1.6, 1, 3) shows picture 1 at 1 s, 2 at 1.3 s and
            // 3 at 1.6 s; a row with last below first opens the lid again. First and last must
            // differ, or the division by their distance has no result.
            foreach (var (from, until, first, last) in lids)
                for (var i = 0; i <= Math.Abs(last - first); i++)
                    clip.Exchange(wide, Use(EyeDoor.EyeLids[first + i * Math.Sign(last - first)]),
                        from + (until - from) * i / Math.Abs(last - first));
        }).Completed.Says("Pell_L7_EyeShut");
        // The script hears of the latch when this step starts, not when its clip is over.
        sing.Click(lift).Sounds(HouseSounds.LockOpens)
            .Plays(0.6f, clip => clip.Shift(latch, 0, 60))
            .Hides(lift, door).ThenCloses(0.3f).Started.Calls(script.LiftTheLatch);
        // The open door appears at once beneath the sleeping one, which keeps its full width for
        // 0.3 s, narrows until 1.7 s and then fades, so no gap shows between the two pictures.
        StepsOn(34, control.Group("ward door opens")).Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(2, clip => clip
                .Appear(open, until: 0).Scale(asleep, Vector2.One, until: 0.3f)
                .Scale(asleep, new Vector2(0.17f, 1), 0.3f, 1.7f, Ease.InOutSine).Vanish(asleep, 1.7f, 1.8f)).Shows(intoWard);
    }
}

/// <summary>It looks back.</summary>
internal sealed class EyeDoor() : CloseUp(ClinicLight.Records)
{
    /// <summary>Pictures from wide awake, 0, to fast asleep.</summary>
    public const int Lids = 8;

    /// <summary>
    /// Both places serve the painting and the drops, so moving one moves the brass and the spot
    /// that accepts the item together.
    /// </summary>
    public static readonly SKRectI Slot = SKRectI.Create(420, 560, 420, 90), Axle = SKRectI.Create(880, 520, 240, 220);

    /// <summary>
    /// Static fields are set from top to bottom, so this has to stand above the pictures that are
    /// asked of it.
    /// </summary>
    private static readonly EyeDoor View = new();
    public static Painting Ground { get; } = View.Background("eye-door");
    /// <summary>Its lid sinks.</summary>
    public static IReadOnlyList<Painting> EyeLids { get; } =
        [.. Enumerable.Range(0, Lids + 1).Select(lid => View.Part($"eye-lid-{lid}"))];
    public static Painting DoorRoll { get; } = View.Part("door-roll");
    public static Painting DoorHandle { get; } = View.Part("door-handle");
    public static Painting DoorLatch { get; } = View.Part("door-latch");
    public static Painting DoorNotes { get; } = View.Part("door-notes");

    /// <summary>The handle turns about the axle that it sits on.</summary>
    public static Vector2 HandleAxle(Painting handle) =>
        new((Axle.MidX - handle.Place.X) / (float)handle.Width, 1 - (Axle.MidY - handle.Place.Y) / (float)handle.Height);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var door = ControlRoom.Watchful;
            p.Shape(Whole, door);
            p.Panel(new SKRect(60, 40, 1200, 520), door.Lit(0.06f), 20);
            p.Plate(SKRect.Create(Slot.Left, Slot.Top, Slot.Width, Slot.Height), Material.Brass, 20, 8);
            p.Fill(SKRect.Create(Slot.Left + 40, Slot.Top + 34, Slot.Width - 80, 22), Tone.Shade, 8);
            p.Ball(Axle.MidX, Axle.MidY, 66, Material.Brass.Lit(-0.1f));
            p.Form(Paths.Rect(Axle.MidX - 17, Axle.MidY - 17, 34, 34), ClinicLight.Steel.Lit(0.3f), 3);
            p.Plate(new SKRect(110, 580, 310, 800), Material.Brass.Lit(-0.1f), 20, 8);
        });
        // Runs to Lids itself, which makes nine pictures: share goes from 0 for wide awake in
        // steps of 0.125 to 1 for asleep.
        for (var lid = 0; lid <= Lids; lid++)
        {
            var share = lid / (float)Lids;
            s.Apart($"eye-lid-{lid}", p => ClinicFittings.Eye(p, 630, 280, 440, share));
        }
        s.Apart("door-roll", p =>
        {
            // The clip begins at 604, in the middle of the dark slit painted from 594 to 616, so
            // the roll seems to hang out of the slot instead of lying on the plate.
            using var below = Paths.Box(new SKRect(300, Slot.Top + 44, 980, 860));
            using (p.Inside(below))
                p.Put(ClinicItems.MusicRoll, 630, 770, 230, Footing.Hanging);
        });
        s.Apart("door-handle", p => p.Put(ClinicItems.Handle, Axle.MidX + 78, Axle.MidY + 55, 250, Footing.Hanging));
        s.Apart("door-latch", p =>
        {
            p.Form(new SKRect(130, 650, 420, 712), ClinicLight.Steel.Lit(0.16f), 26);
            p.Ball(164, 681, 42, Material.Brass.Lit(0.1f));
        });
        s.Apart("door-notes", p =>
        {
            foreach (var (x, y, size) in new[] { (930f, 420f, 90f), (1040, 300, 120), (1130, 160, 80) })
                p.Print("game-icons:musical-notes", x, y, size, new SKColor(255, 236, 180));
            p.Shining(Paths.Box(new SKRect(860, 90, 1210, 490)));
            p.Later(q => q.Glow(1040, 300, 190, new(255, 226, 150), 0.3f));
        });
    }
}
