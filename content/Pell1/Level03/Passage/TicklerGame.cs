/*
 * Sets up the tickling game: its pictures, its two watchmen, the sight and the buttons. Arrange
 * makes one TaserShootManager and hands it everything it has to steer, and Buttons adds the arrows
 * and the tickle button to the same manager. No rules are played out here; this code only builds
 * the objects and ties them together.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.Pell_Level_3;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Round the corner, with the tickler in hand.</summary>
public sealed class TicklerGame : MiniGameDesign
{
    private const int Wide = 220, High = 400, Ring = 150;
    private const float Foot = 690;

    private static readonly Painting
        Standing = Cutout.Piece("tickler-watchman", Wide, High, p => Figure(p, Workmen.Watching), brightness: 1),
        Sitting = Cutout.Piece("tickler-watchman-sitting", Wide, High, p => Figure(p, Workmen.Laughing), brightness: 1);

    /// <summary>
    /// Four pointers, a quarter turn apart, reach from 64 in to 30, crossing the brass ring, which
    /// lies between 62 and 50.
    /// </summary>
    private static readonly Painting Sight = Cutout.Piece("tickler-sight", Ring, Ring, p =>
    {
        p.MetalRing(75, 75, 62, 50, Material.Brass.Lit(0.1f));
        for (var i = 0; i < 4; i++)
            using (p.At(75, 75, i * 90))
                p.Form("M-4 -64L4 -64L2 -30L-2 -30Z", Material.Brass.Lit(0.1f), 1, 2);
        p.Put(new Prop(OldBagThings.Feathers) { Turn = 30 }, 116, 74, 62, Footing.Free);
    }, brightness: 1);

    /// <summary>
    /// Twice as wide as the sight, so that the glow of 140 around the middle at 150 still fits.
    /// </summary>
    private static readonly Painting Now = Cutout.Piece("tickler-now", 2 * Ring, 2 * Ring, p =>
    {
        using var ring = Paths.Circle(Ring, Ring, 66);
        p.Line(ring, new(255, 226, 110), 14);
        p.Shining(Paths.Circle(Ring, Ring, 76));
        p.Later(q => q.Glow(Ring, Ring, 140, new(255, 210, 80), 0.9f));
    }, brightness: 1);

    private static readonly Painting Plumes = Cutout.Piece("tickler-miss", 520, 360, p =>
    {
        foreach (var (x, y, turn) in new[] { (110f, 130f, -40f), (250, 110, 10), (390, 150, 60),
            (170, 280, 100), (340, 290, -80) })
            p.Put(new Prop(OldBagThings.Feathers) { Turn = turn }, x, y + 55, 110, Footing.Free);
    }, brightness: 1);

    public override int HeartCount => 0;

    protected override void Arrange()
    {
        // The whole view takes a touch as well as the tickle button. Both carry a FireButton tied
        // to the same game, but only this one is marked IsPicture.
        var view = Touchable("corridor", new(630, 430), CloseUp.Width, CloseUp.Height);
        var game = Field.Add<TaserShootManager>();
        var touch = view.Add<FireButton>();
        (touch.Game, touch.IsPicture) = (game, true);
        (game.AudioManager, game.Giggle) = (Audio(QuaySounds.Whoosh), Use(QuaySounds.Giggle));
        // The tall one has one and a half times the stout one's speed and another start value, so
        // the two are not set up alike.
        foreach (var (name, speed, start) in new[] { ("stout", 168f, 0f), ("tall", 252f, 0.5f) })
        {
            var watchman = Spot($"{name} watchman", new(630, Foot - High / 2f), High).Add<Watchman>();
            (watchman.Speed, watchman.Start) = (speed, start);
            // Both poses sit at the middle of the same square of 400, so changing from one to the
            // other doesn't shift the man.
            watchman.Standing = Put("standing", Standing, new(High / 2f, High / 2f), on: watchman.Object);
            watchman.Sitting = Unlit("sitting", Sitting, new(High / 2f, High / 2f), watchman.Object);
            game.Watchmen.Add(watchman);
        }
        game.crossHair = Spot("sight", new(630, 470), Ring);
        // Read once the sight has been placed; earlier there would be no position to keep.
        game.crossHairInitPos = game.crossHair.LocalPosition;
        game.yellowScreen = Unlit("now", Now, new(Ring / 2f, Ring / 2f), game.crossHair);
        Put("ring", Sight, new(Ring / 2f, Ring / 2f), on: game.crossHair);
        game.shootImpactEffect = Unlit("feathers", Plumes, new(Ring / 2f, Ring / 2f), game.crossHair);
        // Fills the field, so it must not take hits, or it would catch touches meant for the view
        // and the buttons.
        var red = Field.Put<Image>("seen").Filling();
        (red.Colour, red.TakesHits, game.redScreen) = (new(0.7f, 0.04f, 0.05f), false, red);
        Buttons(game);
    }

    private void Buttons(TaserShootManager game)
    {
        var buttons = game.buttonCanvas = Field.Area("buttons", new(0, 0, CloseUp.Width, CloseUp.Height));
        // One number gives both the direction and the picture's turn: -1 turns the arrow by -90, 1
        // by 90.
        foreach (var (name, x, way) in new[] { ("left", 110, -1), ("right", 240, 1) })
        {
            var arrow = Put(name, Knobs.Arrow($"tickler-{name}", 110, way * 90), new(x, 780), takesHits: true, on: buttons)
                .Object.Add<HeldArrow>();
            arrow.Way = way;
            game.Arrows.Add(arrow);
        }
        Put("tickle", Knobs.Sign("tickler-tickle", 130, Knobs.Claret, "feather"), new(1140, 776), takesHits: true, on: buttons)
            .Object.Add<FireButton>().Game = game;
    }

    private static void Figure(Painter p, Sculpture man) => p.PutAt(man.Seen(-12, 6), Wide / 2f, High - 20, 1.92f);
}
