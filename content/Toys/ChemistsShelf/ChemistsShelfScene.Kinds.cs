/*
 * Builds the hidden models that the shelf's cells draw on, one for each kind of thing, and files
 * them in shelf.levelObjects under their slot numbers. Kinds runs the whole job and needs shelf
 * and grid to be set already. Model makes the bare box; Fixed, Loose, Bar and Tile dress it with
 * pictures and pointer hits, and Biscuit, Inspector, Sleeping, Ray and Magnet then add sounds,
 * animations or lights. The effects left behind by a thing come from Burst, Fizz and Gulp, which
 * hand them back hidden.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Game.Toys.ChemistsShelf;
using Pell_Common;
using Box = Pell_Common.ReduVezov.Box;

namespace BrindleCove.Content.Toys.ChemistsShelf;

// The model of each thing that can lie in a cell.
public partial class ChemistsShelfScene
{
    /// <summary>
    /// A picture is wider than its cell by the margin on both sides, so shadows and edges can reach
    /// over the neighbours.
    /// </summary>
    private const int Size = ShelfPaintings.Cell, PictureSize = Size + 2 * ShelfPaintings.Margin;

    /// <summary>
    /// The index ties three things together: sign i colours the foam of painting Jars[i], which
    /// lies in slot Slots.Jar + i.
    /// </summary>
    private static readonly ToySign[] jarSigns = [ToySign.Sun, ToySign.Wave, ToySign.Leaf, ToySign.Anchor];

    /// <summary>
    /// Parent of the models and of most effects. Kinds sets it before anything else, because Model,
    /// Gulp, Burst and Ray hang their objects on it.
    /// </summary>
    private SceneObject models = null!;

    private void Kinds(SceneObject holder)
    {
        models = holder;
        holder.AddBox();
        holder.Hide();
        // Fills the list with nulls first, so that Model can assign by slot in any order. The
        // indices are right only if the list was empty before. Slots.Empty gets no model and stays
        // null.
        shelf.levelObjects.AddRange(new SceneObject?[Slots.Count]);

        for (var i = 0; i < jarSigns.Length; i++)
        {
            var jar = Loose(Slots.Jar + i, ShelfPaintings.Jars[i]);
            jar.isDestroyable = true;
            // The mask keeps the low 24 bits and X6 pads to six digits, so 0xFF0A0B0C gives
            // "#0A0B0C", the form Hex is given elsewhere here.
            jar.BlastEffect = Fizz(ShelfPaintings.Jars[i], Colour.Hex($"#{(uint)jarSigns[i].Colour.Lit(0.35f) & 0xFFFFFF:X6}"));
        }
        var chips = Burst("chips", Colour.Hex("#F2F4EE"), 0.7f);
        Loose(Slots.Crate, ShelfPaintings.Crate).BlastEffect = Burst("straw", Colour.Hex("#E8C060"), 0.8f);
        var syrup = Loose(Slots.Syrup, ShelfPaintings.Syrup);
        (syrup.isSkull, syrup.BlastEffect) = (true, Fizz(ShelfPaintings.Syrup, Colour.Hex("#F07AB0")));

        Tile(chips);
        Sleeping(Fixed(Slots.FullInspector, ShelfPaintings.Full));
        Biscuit(Fixed(Slots.Biscuit, ShelfPaintings.Biscuit));
        Fixed(Slots.Plate, ShelfPaintings.Plate).isLawa = true;
        var powder = Fixed(Slots.Powder, ShelfPaintings.Powder);
        (powder.isBomb, powder.BlastEffect) = (true, Burst("blast", Colour.Hex("#FFD27A"), 2.6f));
        var gulp = Sound(Field, ShelfSounds.Gulp);          // still heard when he has changed into the sleeping one
        // The counts 1 to 3 fill three slots in a row from Slots.Inspector, all with the same
        // painting and the same gulp player. Only the number of bites sets them apart.
        for (var count = 1; count <= 3; count++)
            Inspector(Fixed(Slots.Inspector + count - 1, ShelfPaintings.Hungry), count, gulp);
        Fixed(Slots.Jam, ShelfPaintings.Jam).isTrap = true;
        // Ray hands the box back so that the direction can be set on it; the flag and the painting
        // are what differ between the four.
        Ray(Fixed(Slots.RayRight, ShelfPaintings.RayRight)).isRightLaser = true;
        Ray(Fixed(Slots.RayLeft, ShelfPaintings.RayLeft)).isLeftLaser = true;
        Ray(Fixed(Slots.RayUp, ShelfPaintings.RayUp)).isUpLaser = true;
        Ray(Fixed(Slots.RayDown, ShelfPaintings.RayDown)).isDownLaser = true;
        Bar(Slots.BarRight, ShelfPaintings.BarRight).isRightBlock = true;
        Bar(Slots.BarLeft, ShelfPaintings.BarLeft).isLeftBlock = true;
        Fixed(Slots.Funnel, ShelfPaintings.Funnel).isFrom = true;
        Fixed(Slots.Bend, ShelfPaintings.Bend).isTo = true;
        Magnet(Fixed(Slots.Magnet, ShelfPaintings.Magnet));
        Fixed(Slots.Scales, ShelfPaintings.Scales).isMagnetSwitch = true;
        (shelf.magnetOffSwitchSprite, shelf.magnetOnSwitchSprite) = (Use(ShelfPaintings.Scales), Use(ShelfPaintings.ScalesDown));
    }

    /// <summary>
    /// The slot is written twice, as the index in levelObjects and as box.code, and the two must
    /// agree. A second model for the same slot would take the place of the first.
    /// </summary>
    private Box Model(int slot, string name)
    {
        var item = models.AddChild(name).Sized(Size, Size);
        shelf.levelObjects[slot] = item;
        var box = item.Add<Box>();
        box.code = slot;
        return box;
    }

    private Box Fixed(int slot, Painting painting)
    {
        // The slot is part of the name because one painting can serve several slots, as Hungry
        // does for the three inspectors.
        var box = Model(slot, $"{painting.Name}-{slot}");
        box.isBlock = true;
        Look(box, painting);
        // Must follow Look, which creates the picture. The negative margin takes the overhang off
        // again: PictureSize less two margins is Size.
        TakeHits(box.Look!.Picture!);
        return box;
    }

    /// <summary>The pointer meets the whole cell, which stays where it is while the thing in it leans.</summary>
    private Box Loose(int slot, Painting painting)
    {
        var box = Model(slot, painting.Name);
        // A clear image as large as the cell meets the pointer, since Standing turns hits off for
        // the visible body.
        box.Object.Add<Image>().Opacity = 0;
        Look(box, painting);
        box.GulpEffect = Gulp(painting);
        return box;
    }

    /// <summary>
    /// Sets box.Look and its Picture, which Biscuit, Inspector, Sleeping, Ray and Magnet read
    /// without a null check, so it has to run before them.
    /// </summary>
    private void Look(Box box, Painting painting)
    {
        box.Look = box.Object.Add<BoxLook>();
        box.Look.Picture = Standing(box.Object, painting);
    }

    /// <summary>As far as its cell reaches.</summary>
    private static void TakeHits(Image image) => (image.TakesHits, image.HitMargin) = (true, -ShelfPaintings.Margin);

    private Image Standing(SceneObject cell, Painting painting, string name = "body")
    {
        var image = cell.Put<Image>(name);
        (image.Picture, image.TakesHits) = (Use(painting), false);
        // Anchor and pivot put the point one margin above the picture's lower edge on the middle
        // of the cell's floor. The overhang falls outside the cell, and turning or scaling happens
        // about the foot of the thing.
        var place = image.Object.AddBox().Anchor(0.5f, 0);
        (place.Pivot, place.SizeDelta) = (new(0.5f, (float)ShelfPaintings.Margin / PictureSize), new(PictureSize));
        return image;
    }

    // ---- those with something of their own

    private void Tile(SceneObject chips)
    {
        // Goes round Fixed, because a tile has a TileLook with several faces in place of the
        // BoxLook that Look would add.
        var box = Model(Slots.Tile, "tile");
        (box.isBlock, box.BlastEffect) = (true, chips);
        var look = box.Object.Add<TileLook>();
        look.Plain.AddRange(ShelfPaintings.Tiles.Select(Use));
        look.Painted.AddRange(ShelfPaintings.PaintedTiles.Select(Use));
        look.Face = Standing(box.Object, ShelfPaintings.Tiles[0]);
        // Only the face is hit; the ledge keeps the hits switched off by Standing.
        TakeHits(look.Face);
        look.Ledge = Standing(box.Object, ShelfPaintings.Ledge, "ledge").Object;
    }

    /// <summary>It cracks under a weight, and is gone after a second.</summary>
    private void Biscuit(Box box)
    {
        box.isTempBlock = true;
        box.BlastSound = Sound(box.Object, ShelfSounds.Crunch);
        var body = box.Look!.Picture!.Object;
        // The cracks are a child of the body, so they shake and collapse with it.
        var cracks = Standing(body, ShelfPaintings.Cracks, "cracks").Object;
        cracks.Require<Image>().Opacity = 0;
        // Standing lowers a picture by one margin below its parent's edge. The body is itself a
        // whole picture, so this offset lifts the cracks back to lie exactly over it.
        cracks.AddBox().Offset = new(0, ShelfPaintings.Margin);
        var crumbs = Burst("crumbs", Colour.Hex("#E6A860"), 1.4f, box.Object);

        box.BlastAnimation = box.Object.Add<Animator>();
        var play = box.BlastAnimation.Clip("play", 1).Fade(cracks, 1, until: 0.25f);
        // Eight turns to alternate sides, each ending 0.11 after the last. The final one ends at
        // 0.88, just before the collapse at 0.92.
        for (var i = 0; i < 8; i++)
            play.Turn(body, i % 2 == 0 ? 1.6f : -1.6f, until: 0.11f * (i + 1));
        play.Scale(body, new Vector2(1.06f, 0.5f), 0.92f, 1).Fade(body, 0, 0.92f, 1).Fade(cracks, 0, 0.92f, 1).Show(crumbs, 0.92f).Hide(body, 1);
        // Undoes each change that "play" makes, so the biscuit can be used again. Whatever is
        // added to "play" needs its counterpart here.
        box.BlastAnimation.Clip("reset", 0.02f).Fade(cracks, 0, 0, 0).Turn(body, 0, 0, 0).Scale(body, 1, 0, 0).Fade(body, 1, 0, 0).Hide(crumbs).Show(body);
    }

    private void Inspector(Box box, int count, AudioManager gulp)
    {
        (box.isDestroyer, box.DestroyableCount, box.BlastSound) = (true, count, gulp);
        for (var i = 0; i < count; i++)
        {
            // Centres the bites 30 apart: one stands at 0, two at -15 and 15, three at -30, 0 and
            // 30.
            var bite = box.Look!.Picture!.Object.Put<Image>($"bite-{i}").At(Side.Bottom, (i - (count - 1) / 2f) * 30, 37, ShelfPaintings.Bite.Width, ShelfPaintings.Bite.Height);
            (bite.Picture, bite.TakesHits) = (Use(ShelfPaintings.Bite), false);
            box.Look.Bites.Add(bite.Object);
        }
    }

    /// <summary>Things fall through it, so it takes no hits from them.</summary>
    private Box Bar(int slot, Painting painting)
    {
        var box = Model(slot, painting.Name);
        // Fixed isn't used here because it would make the picture take hits.
        box.isBlock = box.isProps = true;
        Look(box, painting);
        return box;
    }

    private static void Sleeping(Box box)
    {
        var breath = box.Object.Add<Animator>();
        breath.Entry = "sleep";
        var body = box.Look!.Picture!.Object;
        // Breathes in for 1.3 and out for 1.7. It ends at scale 1, where it began, so the loop has
        // no jump.
        breath.Clip("sleep", 3).Scale(body, new Vector2(1.03f, 1.045f), 0, 1.3f, Ease.InOutSine).Scale(body, 1, 1.3f, 3, Ease.InOutSine).Looping();
    }

    private Box Ray(Box box)
    {
        box.LaserSound = Sound(box.Object, ShelfSounds.Ray, 0.4f);
        box.Look!.Light = Beam(box.Object, 22, 0.4f);
        // The light is added after the body and would lie over it, so it is moved behind.
        box.Look.Light.MoveToBack();
        // The first of the four rays makes this wider beam for the grid, and the others find it
        // there. It hangs on the hidden models, not on a ray's box.
        grid.Beam ??= Beam(models, 44, 1);
        return box;
    }

    private SceneObject Beam(SceneObject parent, float width, float opacity)
    {
        var beam = parent.Put<Image>("beam").Sized(100, width);
        (beam.Picture, beam.TakesHits, beam.Opacity) = (Use(ShelfPaintings.Beam), false, opacity);
        return beam.Object;
    }

    private void Magnet(Box box)
    {
        box.isMagnet = true;
        var body = box.Look!.Picture!;
        box.MagnetAnimation = box.Object.Add<Animator>();
        // Half the clip goes to the warm tint and half back to white, so it loops smoothly.
        // "reset" returns to white from wherever the loop was stopped.
        box.MagnetAnimation.Clip("play", 0.9f).Tint(body.Object, Colour.Hex("#FFC8B0"), 0, 0.45f).Tint(body.Object, Colour.White, 0.45f, 0.9f).Looping();
        box.MagnetAnimation.Clip("reset", 0.1f).Tint(body.Object, Colour.White);
    }

    // ---- what is left of them

    /// <summary>It swells and foams over.</summary>
    private SceneObject Fizz(Painting painting, Colour colour)
    {
        // Starts from a Burst, so the effect is already hidden and hung on models when the ghost
        // and the foam are added.
        var effect = Burst($"fizz-{painting.Name}", colour, 1.8f);
        var ghost = effect.Put<Image>("ghost").Sized(PictureSize, PictureSize);
        (ghost.Picture, ghost.TakesHits) = (Use(painting), false);
        var swell = effect.Add<Animator>();
        swell.Entry = "swell";
        // The ghost, as large as the jar's picture, grows during the whole clip but starts to fade
        // only at 0.06, so that the swelling is seen first.
        swell.Clip("swell", 0.3f).Scale(ghost.Object, 1.35f).Fade(ghost.Object, 0, 0.06f, 0.3f);
        var foam = effect.Put<Particles>("foam").Sized(0, 0);
        (foam.Preset, foam.Area, foam.Amount, foam.StartSize) = (ParticlePreset.Bubbles, new(100, 90), 10, 2);
        foam.Colour = Colour.Blend(colour, Colour.White, 0.6f);
        foam.Object.Add<Foam>();
        return effect;
    }

    /// <summary>It goes down in one.</summary>
    private SceneObject Gulp(Painting painting)
    {
        var effect = models.AddChild($"gulp-{painting.Name}").Sized(0, 0);
        var ghost = effect.Put<Image>("ghost").Sized(PictureSize, PictureSize);
        (ghost.Picture, ghost.TakesHits) = (Use(painting), false);
        var swallow = effect.Add<Animator>();
        swallow.Entry = "swallow";
        // The ghost shrinks to 0.12 while it drops by 0.72 of a cell, and stays opaque until the
        // last 0.02, so it seems swallowed and not faded out.
        swallow.Clip("swallow", 0.24f).Scale(ghost.Object, 0.12f, ease: Ease.InQuad).Move(ghost.Object, new(0, -0.72f * Size), ease: Ease.InQuad)
            .Fade(ghost.Object, 0, 0.22f, 0.24f);
        effect.Hide();
        return effect;
    }

    /// <summary>Hidden, until it has come to its place.</summary>
    private SceneObject Burst(string name, Colour colour, float size, SceneObject? parent = null)
    {
        // Hangs on models unless a parent is given. The biscuit gives its own box, as its
        // animation shows and hides the crumbs.
        var effect = (parent ?? models).AddChild(name).Sized(0, 0);
        var burst = effect.Add<Particles>();
        (burst.Preset, burst.Colour, burst.StartSize) = (ParticlePreset.Burst, colour, size);
        effect.Hide();
        return effect;
    }
}
