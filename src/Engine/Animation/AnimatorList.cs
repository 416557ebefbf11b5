namespace BrindleCove.Engine;

/// <summary>The animators that are on and shown. All of them move before the first event is called.</summary>
internal sealed class AnimatorList
{
    private readonly List<Animator> members = [];
    private readonly List<Animator> moving = [];

    public void Add(Animator animator) => members.Add(animator);
    public void Remove(Animator animator) => members.Remove(animator);

    public void Step(Clock clock)
    {
        moving.AddRange(members);
        foreach (var animator in moving)
            animator.Advance(clock);
        foreach (var animator in moving)
            animator.RaiseEvents();
        moving.Clear();
    }
}
