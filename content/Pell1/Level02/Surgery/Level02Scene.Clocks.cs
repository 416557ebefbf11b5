/*
 * Lays out the last stretch of the surgery: a tin that gives a biscuit, Grandfather's chair where
 * biscuit and jab are used, and two close-ups that the jab brings out. Clocks builds those two
 * first through UnderTheBiscuits and BehindTheClock, because its jab step has to show them. From
 * there the tin leads to the album and the clock to the envelope with the photo, whose opening and
 * closing report to the level script.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_2;

namespace BrindleCove.Content.Pell1.Level02;

// A biscuit, a jab, and twelve clocks. What Oriska has left behind the last one.
public sealed partial class Level02Scene
{
    private void Tin()
    {
        var tin = ZoomShot(37, surgery.Area("biscuit tin", 1140, 566, 100, 96), BiscuitTin.Ground);
        var steps = Sequence(37, tin);
        tin.Part(BiscuitTin.Paper);
        tin.Part(BiscuitTin.Others).Says(Line(74));
        var biscuit = tin.Collectable(Biscuit, BiscuitTin.Biscuit).Hidden();
        var lid = tin.Part(BiscuitTin.Lid);
        // The clip and the Hides and Shows pair name the same lid and biscuit, so change them
        // together: one is the motion, the other what the step leaves behind.
        steps.Click(lid).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Show(biscuit.Holder.Object).Vanish(lid)).Hides(lid).Shows(biscuit);
    }

    private void Clocks()
    {
        var again = UnderTheBiscuits();
        var noon = BehindTheClock();
        var bared = surgery.Group("bared arm");
        var grandfather = ZoomShot(38, bared.Area("Grandfather's arm", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        Zoom(31).Shows(grandfather);
        var steps = Sequence(38, grandfather, inOrder: true);
        grandfather.Part(GrandfatherInChair.Arm);
        grandfather.Part(GrandfatherInChair.Saucer);
        var biscuit = grandfather.Part(GrandfatherInChair.Biscuit).Hidden();
        steps.Drop(Biscuit, GrandfatherInChair.Saucer).Says(Line(43)).Sounds(HouseSounds.GlassClink).Plays(0.5f, clip => clip.Appear(biscuit)).Shows(biscuit);
        var full = grandfather.Part(GrandfatherInChair.Syringe).Hidden();
        var empty = grandfather.Part(GrandfatherInChair.EmptySyringe).Hidden();
        // The painted place of the syringe is its goal. The clip sets it off by (130, 96) at 0 and
        // slides it back between 0.4 and 1, when the cloth sounds. The empty one fades in from
        // 1.2, before the full one starts to go at 1.6, so there is no moment without a syringe.
        var touches = full.Object.Box!.Offset;
        steps.Drop(Jab, GrandfatherInChair.Arm).Says(Line(44)).SaysFirst(Line(43))
            .Plays(LevelManager_.JabSeconds, clip => clip.Move(full.Object, touches + new Vector2(130, 96), until: 0).Appear(full, until: 0.3f).Move(full.Object, touches, 0.4f, 1, Ease.InOutSine)
                .At(1, Sound(HouseSounds.Cloth).Play).Appear(empty, 1.2f, 2).Vanish(full, 1.6f, 2))
            .Hides(bared).Shows(again, noon).ThenCloses(0).Started.Calls(script.CountForCutScene).Calls(Hub.ShowAlphaText, Said(7));
    }

    private ZoomShot UnderTheBiscuits()
    {
        // It lies on the same rectangle as the tin in Tin, but stays hidden until the jab step
        // shows it.
        var tin = ZoomShot(39, surgery.Area("biscuit tin again", 1140, 566, 100, 96).Hidden(), BiscuitTin.Ground);
        tin.Opened.Calls(script.LookForBiscuits);
        var steps = Sequence(39, tin);
        var album = tin.Collectable(Album, BiscuitTin.Album).Hidden();
        var paper = tin.Part(BiscuitTin.Paper);
        steps.Click(paper).Sounds(HouseSounds.Paper).Plays(0.6f, clip => clip.Show(album.Holder.Object).Vanish(paper)).Hides(paper).Shows(album);

        var pages = InnerPanel(15, Album, AlbumPanel.Ground);
        pages.Opened.Calls(script.CollectAlbum);
        pages.Closed.Calls(script.CountForEndLevel);
        return tin;
    }

    private ZoomShot BehindTheClock()
    {
        var clock = ZoomShot(40, surgery.Area("twelfth clock", 986, 254, 92, 92).Hidden(), NoonClock.Ground);
        clock.Collectable(Envelope, NoonClock.Envelope).Taken.Calls(Hub.ShowAlphaText, Line(47));

        var photo = InnerPanel(14, Envelope, PhotoPanel.Ground);
        var back = photo.Part(PhotoPanel.Back);
        Letter(back, "Pell_L2_Photo", isHand: true);
        var father = photo.Part(PhotoPanel.Father);
        var turns = photo.Object.Add<Engine.Animator>();
        // Entry has to be the name of the clip below, or the photo would not start turning by
        // itself. At 3 of 3.6 the front vanishes and uncovers the back with its letter.
        turns.Entry = "turns";
        turns.Clip("turns", 3.6f).At(3, Sound(HouseSounds.Paper).Play).Vanish(father, 3);
        photo.Opened.Calls(script.CollectPhoto).Calls(Hub.ShowAlphaText, Line(48));
        photo.Closed.Calls(script.ClosePhoto);
        return clock;
    }
}
