/*
 * Stages the dragonfly's flight and the close view of the sky that it opens. AtSky prepares the
 * things hidden, then an automatic step plays one clip of 9.5 seconds in which Flies moves the
 * dragonfly, the beam lights up and the pictures sink from the dome to the floor. The step also
 * hides its helpers and the painted dome and shows the way into the view. SkyOnTheFloor paints
 * that view from ClockHallRoom.Sky.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>The dragonfly flies, and the painted sky comes down on the floor, large enough to walk on.</summary>
    private void AtSky()
    {
        var shining = hall.Part(ClockHallRoom.ShiningSky).Hidden();
        var sky = ZoomShot(34, hall.Area("sky on the floor", 330, 850, 1260, 190).Hidden(), SkyOnTheFloor.Ground);
        sky.Refuses("Pell_L11_HowManyStars");
        sky.Area("six pictures", 40, 40, 1180, 780).Says("Pell_L11_HowManyStars");

        flight = hall.Group("flight");
        var night = flight.Area("night", 0, 0, 1920, 1080).Hidden();
        (night.Object.Require<Image>().Colour, night.Object.Require<Image>().TakesHits) = (new(0.03f, 0.05f, 0.2f), false);
        var pictures = DragonflyFlight.SkyPictures.Select(picture => flight.Part(picture).Hidden()).ToArray();
        var beam = flight.Part(DragonflyFlight.BeamOfTheLens).Hidden();
        var flies = flight.Part(DragonflyFlight.FlyingDragonfly).Hidden();
        StepsOn(35, flight).Automatic().SetPiece().Sounds(MuseumSounds.Flight).Plays(9.5f, clip =>
        {
            clip.Show(night).Fade(night, 0, until: 0).Fade(night, 0.66f, 0, 1.2f)
                .Fade(night, 0, 8, 9.4f);
            Flies(clip, flies);
            // The beam comes at 4.1, as the dragonfly ends its last leg, and before the first
            // picture at 4.5. The shining sky grows from 6.6 to 8 and takes over from the
            // pictures, which fade from 7.4 to 8.2.
            clip.Appear(beam, 4.1f, 4.6f).Vanish(beam, 8, 9).Appear(shining, 6.6f, 8);
            foreach (var (i, picture) in pictures.Index())
            {
                // The resting place is read now, because the clip starts the picture up in the
                // dome at 0.12 of its size and brings it back here. Each sets out 0.28 after the
                // one before: picture 3 leaves at 5.34 and lands at 7.34.
                var (home, from) = (picture.Object.Box!.Offset, 4.5f + i * 0.28f);
                clip.Move(picture, home + ClockHallRoom.UpToTheDome(i), until: 0).Scale(picture, 0.12f, until: 0)
                    .Appear(picture, from, from + 0.4f).Move(picture, home, from, from + 2, Ease.InOutSine)
                    .Scale(picture, 1, from, from + 2, Ease.InOutSine).Vanish(picture, 7.4f, 8.2f);
            }
        }).Hides([night, beam, flies, dome, .. pictures]).Shows(sky).Completed.Says(Remark(32));
    }

    /// <summary>Out of the gap, a round over the hall, and up into the light. It is small there.</summary>
    private static void Flies(AnimationClip clip, SceneObject dragonfly)
    {
        (float Until, float X, float Y, float Size, float Turn)[] way =
            [(0.6f, 0, 26, 1, 0), (1.4f, -330, -120, 1.25f, 24), (2.2f, -676, 20, 1, 40), (2.9f, -576, 170, 0.8f, -40),
                (3.6f, -316, 190, 0.6f, -60), (4.2f, -398, 236, 0.44f, 0)];
        clip.Show(dragonfly).Shift(dragonfly, 0, 0, until: 0).Scale(dragonfly, 0.9f, until: 0);
        var from = 0.1f;
        foreach (var (until, x, y, size, turn) in way)
        {
            clip.Shift(dragonfly, x, y, from, until, Ease.InOutSine).Scale(dragonfly, size, from, until)
                .Turn(dragonfly, turn, from, until);
            // A leg starts when the one before ends: 0.1 to 0.6, then 0.6 to 1.4, and so on to
            // 4.2. The Until values must therefore rise.
            from = until;
        }
    }
}

/// <summary>Six pictures of light, each with its stars. They can be walked on.</summary>
internal sealed class SkyOnTheFloor() : CloseUp(MuseumLight.Hall)
{
    private static readonly SkyOnTheFloor View = new();
    public static Painting Ground { get; } = View.Background("sky-on-the-floor");

    /// <summary>
    /// Engraving and stars both take their cell from here, so they stay together. The grid has 3 by
    /// 2 cells, so Sky may hold six pictures at most.
    /// </summary>
    private static SKRect Cell(int picture) => new SKRect(50, 50, 1210, 810).Cell(picture, 3, 2, 60).Shrink(26);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, Material.Granite.Of(new(84, 98, 150)), 315, 215, 6, vary: 0.06f);
            p.Blend(Whole, new SKColor(18, 26, 78).Fade(0.55f), new SKColor(18, 26, 78).Fade(0.35f));
            for (var i = 0; i < ClockHallRoom.Sky.Length; i++)
            {
                var cell = Cell(i);
                var (brass, size) = (new SKColor(214, 166, 82), MathF.Min(cell.Width, cell.Height));
                // The swallow has a drawing of its own; another sign is looked up as an icon by
                // its name.
                if (ClockHallRoom.Sky[i].Sign == "swallow")
                    p.Swallow(cell.MidX, cell.MidY, size * 0.8f, brass, 7);
                else
                    p.Engrave($"game-icons:{ClockHallRoom.Sky[i].Sign}", cell.MidX, cell.MidY, size * 0.84f, brass, depth: 7);
            }
            p.Later(q =>
            {
                for (var i = 0; i < ClockHallRoom.Sky.Length; i++)
                    ClockHallRoom.StarPicture(q, i, Cell(i), isInlaid: true);
            });
        });
    }
}
