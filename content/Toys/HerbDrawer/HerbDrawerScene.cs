/*
 * Builds a game in which things are laid into the compartments of a drawer, and hands its parts to
 * a Manager, which runs it. Arrange creates a Point for each compartment, links the neighbours,
 * and adds a hidden stock of cards for each kind and a lid that waits out of sight. The lists of
 * HerbPaintings set the order throughout: a place has the same index as its Point, and a thing the
 * same index in Looks and Types. The States play the game by pressing empty compartments.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound.Effects;
using BrindleCove.Content.Kit.Sound.Scores;
using BrindleCove.Content.Pell1.Level02;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.ExtraHex;

namespace BrindleCove.Content.Toys.HerbDrawer;

/// <summary>In Oriska's waiting room: three things, laid together, become the next. The sun comes through a blind.</summary>
public sealed class HerbDrawerScene : ToyScene
{
    /// <summary>
    /// One more than the 16 compartments, so that even a drawer full of one kind leaves a card
    /// over.
    /// </summary>
    private const int Spare = 17;

    /// <summary>
    /// The height of the drawer's middle on the board. The compartments, the drawer and the lid all
    /// use it and so move together.
    /// </summary>
    private const float DrawerUp = 34;

    private static readonly Effect Rustle = new("dry-rustle", 0.16, -20, new(60, 160, 1500, 8000), () =>
        Hiss.White(0.2, 81).Sweep(t => 2200 + 2600 * Curve.Hump(t, 0.06, 0.05), 0.9).Shape(t => Curve.Hump(t, 0.03, 0.014) + 0.6 * Curve.Hump(t, 0.1, 0.02)).Fade(0.003, 0.04));

    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["half"] = scene => Play(scene, 24),
        ["full"] = scene => Play(scene, 400),
    };

    protected override int State => 8;
    protected override string Aim => "Mini_8_Aim";

    protected override string SaveName => "Ball Shooter";

    protected override Painting Place => GarageRoom.Ground;

    protected override Painting Ground { get; } = Lining("linen", HerbPaintings.Linen);

    protected override Piece Tune { get; } = ToyTune.On(Instrument.Harp);

    protected override void Arrange()
    {
        HasNoEnd();
        // In the picture the middle of the box lies 31 above the middle of the whole, because the
        // front board needs room below. Taking off 31 brings the box to DrawerUp, in line with the
        // compartments.
        var drawer = Put("drawer", HerbPaintings.Drawer, 0, DrawerUp - 31).Object;
        var game = Field.Add<Manager>();
        (game.earnedCoins, game.Toy, game.Sound, game.Rustle) = (Bridge, Frame, Field.Add<AudioSource>(), Use(Rustle));
        game.Bells.AddRange(Chimes.Notes.Select(note => Use(note)));
        Bridge.OnPuzzleReset.Calls(game.resetGame);

        foreach (var place in HerbPaintings.Places)
            game.allPoints.Add(Compartment(game, place.X, place.Y + DrawerUp));
        // Has to wait until all the points exist, since a compartment also links to ones that come
        // later in the list.
        Join(game.allPoints);
        Put("spoon", HerbPaintings.Spoon, -240, -340);
        game.spwanPoint = Field.AddChild("new thing").At(Side.Middle, -336, -340, 1, 1);
        game.NextThing = Put("next thing", HerbPaintings.Things[0], 36, -336);
        game.NextThing.Sized(0.55f * HerbPaintings.Things[0].Width, 0.55f * HerbPaintings.Things[0].Height);
        Field.Symbol(Signs.Back, Colour.Hex("#8A6A48"), shade: 0).At(Side.Middle, -24, -336, 34, 34);
        game.Looks.AddRange(HerbPaintings.Things.Select(thing => Use(thing)));
        for (var kind = 0; kind < HerbPaintings.Things.Count; kind++)
            game.Types.Add(Kind(game, kind));
        game.Lid = Lid();
    }

    private Point Compartment(Manager game, float x, float y)
    {
        // Unseen at first but open to hits, so an unlit compartment can still be pressed.
        var light = Put("compartment", HerbPaintings.Light, x, y);
        (light.Opacity, light.TakesHits) = (0, true);
        var point = light.Object.Add<Point>();
        (point.manager, point.Light) = (game, light);
        return point;
    }

    /// <summary>
    /// Finds neighbours by position, not by index, because the rows differ in length. The points
    /// must be in the order of Places. For example, point 0 at (-320, 138.56) looks down left at
    /// (-400, 0) and finds point 5, while its left and upper sides find nothing and stay null.
    /// </summary>
    private static void Join(List<Point> points)
    {
        for (var i = 0; i < points.Count; i++)
        {
            var point = points[i];
            point.left = At(-1, 0);
            point.right = At(1, 0);
            point.upleft = At(-0.5f, 1);
            point.upright = At(0.5f, 1);
            point.downleft = At(-0.5f, -1);
            point.downright = At(0.5f, -1);

            Point? At(float across, float up)
            {
                var (x, y) = (HerbPaintings.Places[i].X + across * HerbPaintings.Cell, HerbPaintings.Places[i].Y + up * HerbPaintings.Row);
                // Allows a difference of less than 1, since sums of floats need not match exactly.
                // Places are 160 apart in a row, so this cannot hit the wrong one.
                var found = HerbPaintings.Places.ToList().FindIndex(place => MathF.Abs(place.X - x) < 1 && MathF.Abs(place.Y - y) < 1);
                return found < 0 ? null : points[found];
            }
        }
    }

    private SceneObject Kind(Manager game, int kind)
    {
        var group = Field.AddChild($"kind {kind + 1}").At(Side.Middle, 0, 0, 1, 1);
        for (var i = 0; i < Spare; i++)
        {
            var thing = Put("thing", HerbPaintings.Things[kind], 0, 0, group);
            thing.TakesHits = true;
            // Values count from 1 while the lists count from 0, so a card of value 1 has its look
            // at index 0.
            var card = thing.Object.Add<Card>();
            (card.value, card.manager) = (kind + 1, game);
            thing.Object.Hide();
        }
        return group;
    }

    private SceneObject Lid()
    {
        var (width, height) = (HerbPaintings.Lid.Width, HerbPaintings.Lid.Height);
        var opening = Field.AddChild("opening").At(Side.Middle, 0, DrawerUp, width, height);
        opening.Add<ClipArea>();
        // Raised by its full height within an opening of its own size, so it starts just outside
        // the clip and is unseen. At 0 it would cover the drawer.
        return Put("lid", HerbPaintings.Lid, 0, height, opening).Object;
    }

    /// <summary>Lays things down wherever there is room.</summary>
    private static void Play(Scene scene, int things)
    {
        var game = scene.Host.Scenes.Find<Manager>(scene)!;
        for (var i = 0; i < things; i++)
        {
            // Takes the first empty compartment. When none is left nothing is pressed, though time
            // still runs on, so a count far above 16 does no harm.
            game.allPoints.Find(point => point.isEmpty)?.Pressed(default);
            // Ten steps of 0.1 let a full second pass before the next thing is laid down.
            for (var frame = 0; frame < 10; frame++)
                scene.Host.Step(0.1);
        }
    }
}
