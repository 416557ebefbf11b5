using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>
/// What outlives all scenes of the shell: its memory and its music. Each scene brings it, and the first one stays. The words of all
/// buttons and pages lie beside it.
/// </summary>
public sealed class ShellTemplate : SceneDesign
{
    public override string Name => LocalizationManager.ShellWords;

    /// <summary>What any page makes or draws in the middle of a frame. It must be there before the first one, or the game would stand still.</summary>
    public override IReadOnlyList<string> Companions => [LoadingPage.Template, ConsentForm.Template, TownNotice.Scene, PellWorldFlags.Template];

    protected override void Build()
    {
        var shell = Root("shell");
        shell.Add<DataManager>();
        shell.Add<AllPromotionManager>();
        shell.Add<GDPRScript>();
        shell.Add<InAppReviewManager>();
        var sound = shell.Add<BaseAudioManager>();
        sound.AudioSource = shell.AddChild("sounds").Add<AudioSource>();
        sound.Music = shell.AddChild("music").Add<AudioSource>();
        sound.Air = shell.AddChild("air").Add<AudioSource>();
        (sound.Music.Group, sound.Music.Loops, sound.Air.Loops) = (AudioMixer.Music, true, true);
    }
}
