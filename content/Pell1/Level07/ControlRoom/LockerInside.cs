/*
 * Sets up the locker with its lock of four faces, what hangs and lies inside it, and the panel on
 * which the song is unfolded. Locker uses two close-ups over the same ground: one shows the
 * locker, and the other, reached through it, holds the wheels. The automatic step takes the door
 * away and a click on the coat uncovers the song and the handle, while the room's own pictures
 * follow each step. LockerInside paints the parts, and FaceKeypad supplies the lock, whose front
 * is also copied onto the painted door.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void Locker()
    {
        var (roomDoor, hangs, aside) = (control.Part(ControlRoom.LockerOpen).Hidden(),
            control.Part(ControlRoom.CoatInTheLocker).Hidden(), control.Part(ControlRoom.CoatAside).Hidden());
        var view = ZoomShot(9, control.Area("locker", LockerPlace), LockerInside.Ground);
        var open = StepsIn(8, view);
        var song = view.Collectable(SongSheet, LockerInside.LockerSong).Hidden();
        var handle = view.Collectable(Handle, LockerInside.LockerHandle).Hidden();
        // The handle lies on the song, as the picture shows it, so the song has to be ordered
        // beneath.
        song.Below(handle);
        var (coat, pushed) = (view.Part(LockerInside.LockerCoat).Hidden(), view.Part(LockerInside.LockerCoatAside).Hidden());
        var door = view.Part(LockerInside.LockerDoor);
        var wheels = ZoomShot(10, view.Area("locker wheels", 340, 240, 600, 420), LockerInside.Ground);
        // The coat is there within 0.1 s, still behind the closed door, which only then fades. The
        // wheels are hidden with it, and the room shows the open locker with its coat.
        open.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Appear(coat, until: 0.1f).Vanish(door, 0.2f))
            .Hides(wheels).Shows(roomDoor, hangs);
        // Song and handle appear while the coat still covers them. The coat then slides and
        // narrows for 0.6 s, and the picture of the coat pushed aside is in place by 0.61, before
        // the moving one begins to fade at 0.62, so there is no flicker.
        open.Click(coat).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(song, until: 0.1f).Appear(handle, until: 0.1f)
                .Shift(coat, 332, 0, 0, 0.6f)
                .Scale(coat, new Vector2(0.56f, 1), 0, 0.6f).Appear(pushed, 0.6f, 0.61f).Vanish(coat, 0.62f, 0.68f))
            .Hides(hangs).Shows(aside);
        // The ground is the open cabinet, so this close-up needs the door laid over it too.
        wheels.Part(LockerInside.LockerDoor);
        var keypad = new FaceKeypad();
        lockerLock = Riddle(3, wheels, keypad, tips: 6).Lacks("Pell_L7_NoCode_Faces");
        keypad.Board.OnCompleted.Calls(script.Solving1CompletedBG2);

        var sheet = InnerPanel(5, SongSheet, ThingPanel.Ground);
        // The open sheet is laid first and the folded one over it. A click merely fades the folded
        // one, and the song below can be read.
        sheet.Part(ThingPanel.SongOpen);
        // The field keeps the folded picture, not the item or the open sheet.
        songSheet = sheet.Part(ThingPanel.SongFolded).Touchable();
        StepsIn(21, sheet).Click(songSheet).Sounds(HouseSounds.Paper)
            .Plays(0.4f, clip => clip.Vanish(songSheet));
    }
}

/// <summary>A coat, and behind it a handle that lies on a song.</summary>
internal sealed class LockerInside() : CloseUp(ClinicLight.Control)
{
    /// <summary>The lock on its door.</summary>
    public static readonly SKRect Plate = new(380, 300, 880, 640);

    /// <summary>
    /// Must come before the pictures below, which are asked of it as the class is set up.
    /// </summary>
    private static readonly LockerInside View = new();
    public static Painting Ground { get; } = View.Background("locker");
    public static Painting LockerSong { get; } = View.Part("locker-song");
    public static Painting LockerHandle { get; } = View.Part("locker-handle");
    public static Painting LockerCoat { get; } = View.Part("locker-coat");
    public static Painting LockerCoatAside { get; } = View.Part("locker-coat-aside");
    public static Painting LockerDoor { get; } = View.Part("locker-door");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.OpenCabinetGround(Whole, ClinicLight.Mint.Lit(-0.1f), 130);
            p.Form(new SKRect(150, 90, 1110, 116), Material.Brass, 8);
        });
        s.Apart("locker-song", p => p.Put(ClinicItems.SongSheet with { Turn = -8 }, 640, 770, 330, Footing.Lying));
        s.Apart("locker-handle", p => p.Put(ClinicItems.Handle, 650, 690, 190, Footing.Lying));
        s.Apart("locker-coat",
            p => p.Put(new Prop(Clothes.Coat(new(new(96, 130, 138), Grain.Cloth))), 630, 850, 780, Footing.Hanging));
        // The same coat at 0.56 of its width and full height, with its middle at 962. That is
        // where the clip leaves the hanging coat, 630 + 332, so a change to one number here needs
        // the same change there.
        s.Apart("locker-coat-aside", p =>
        {
            using (p.In(SKMatrix.CreateScaleTranslation(0.56f, 1, 962, 0)))
                p.Put(new Prop(Clothes.Coat(new(new(96, 130, 138), Grain.Cloth))), 0, 850, 780, Footing.Hanging);
        });
        s.Apart("locker-door", p =>
        {
            var door = new SKRect(60, -30, 1200, 900);
            p.Form(door, ClinicLight.Mint, 10, upright: true);
            p.Panel(door.Shrink(60), ClinicLight.Mint.Lit(0.05f), 22, upright: true);
            for (var i = 0; i < 4; i++)
                p.Fill(Paths.Rect(420, 100 + i * 38, 420, 14), Tone.Shade, 6);
            p.Sculpt((c, plan) =>
            {
                // The hinges are on the left and the handle on the right, both modelled in one
                // relief with the stickers.
                foreach (var y in new[] { 90f, 660 })
                    plan.Hinge(c, Material.Brass, 92, y, 110, 1);
                plan.Bend(c, Material.Brass, 13, (1072, 360, 0), (1072, 360, 4), (1072, 560, 4), (1072, 560, 0));
                // Each night watch has left a sticker.
                foreach (var (x, y, paper, sign) in new[] { (1010f, 176f, new SKColor(250, 226, 170), "moon"), (226, 610, new(92, 146, 196), "round-star"), (1000, 726, new(244, 196, 170), "mushroom"), (256, 746, new(226, 236, 220), "curled-leaf") })
                {
                    plan.Disc(c, ClayPlates.Matt(paper), x, y, 62, 0, 0.6f, 0.2f);
                    c.Emblem(sign, plan.At(x, y, 0.7f), 7.4f);
                }
            });
            // A copy of the real keypad at half size, so the lock on the door and the one the
            // player turns can't drift apart.
            p.Copy(FaceKeypad.Front, 312, 262, 0.5f);
        });
    }
}

/// <summary>The locker: who ate how many bowls of soup.</summary>
public sealed class FaceKeypad() : Keypad("9427", LevelManager_7.FaceKeypadSolved, hint: 43)
{
    /// <summary>
    /// Every wheel carries the face of its own number as a mark, from 0 to 3, and Heads has to hold
    /// one for each wheel.
    /// </summary>
    internal static readonly Painting Front = PlateOf("face-keypad-plate", ClinicLight.Control, Makings.Glaze(new(74, 122, 206)),
        wheels: 4, (p, i, x, y) => Face(p, i, x, y, 44), floor: new(222, 104, 84), relief: "headphones", body: KeypadBody.Round);

    protected override Painting Plate => Front;

    /// <summary>Pipe, hat, glasses and moustache.</summary>
    internal static void Face(Painter p, int number, float x, float y, float radius) =>
        p.PutAt(Heads[number], x, y, radius / 10, Footing.Free);

    /// <summary>
    /// All four share one head, with ears and eyes mirrored by side, and differ only in what is
    /// added by number: 0 a pipe, 1 a hat, 2 glasses and 3 a moustache. The heads are about 10 in
    /// radius, which is why Face divides by 10: a radius of 44 gives a scale of 4.4.
    /// </summary>
    private static readonly Sculpture[] Heads = [.. Enumerable.Range(0, 4).Select(number => new Sculpture(c =>
    {
        Material skin = new(new(226, 180, 140), Grain.None), dark = Makings.Glaze(new(54, 44, 58));
        c.Ball(skin, default, new Vector3(9, 9.4f, 8));
        c.Ball(skin.Lit(-0.06f), new(0, 1.4f, 8), new Vector3(2, 1.8f, 2), join: 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            c.Ball(skin, new(side * 9, 0.6f, 0), new Vector3(1.6f, 2.6f, 1.6f), join: 0.6f);
            c.Ball(dark, new(side * 3.6f, -1.6f, 7.2f), 1);
        }
        if (number == 0)
        {
            c.Bend(dark, 0.8f, 0.9f, 0, new(2, 5.4f, 7), new(6, 6, 10), new(9, 5, 11));
            c.Rod(Material.Mahogany, 2.4f, 2.6f, 0, new(9.6f, 5.4f, 11), new(9.8f, 1.6f, 11));
        }
        else if (number == 1)
        {
            using var hat = c.At(0, -6.4f, 0, nod: -6);
            c.Turned(dark, "M0 0L13 0L13 -1.6L8.4 -2L9 -13L0 -13Z", 0.5f);
            c.Hoop(Makings.Cloth(new(86, 146, 150)), -3.4f, 8.4f, 1.1f);
        }
        else if (number == 2)
        {
            foreach (var side in new[] { -1, 1 })
                c.Ring(dark, new(side * 4, -1.6f, 8.4f), 3.3f, 0.8f);
            // The bridge between the two lenses, which are centred 4 to either side.
            c.Rod(dark, 0.7f, 0.7f, 0, new(-1, -2, 9), new(1, -2, 9));
        }
        else
            foreach (var side in new[] { -1, 1 })
                c.Bend(dark, 2, 0.5f, 0, new(side * 0.6f, 4.6f, 8.4f), new(side * 5, 5.4f, 7.4f), new(side * 9.4f, 2.6f, 6));
    }))];
}
