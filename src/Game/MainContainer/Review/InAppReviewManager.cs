using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The store's own way to ask for a review. Whether it really asks, it decides itself and doesn't tell.</summary>
public interface IStoreReview
{
    Task Request();
}

public sealed class InAppReviewManager : Persistent<InAppReviewManager>
{
    /// <summary>Asks the store to ask. The second store has no such thing.</summary>
    public void RequestReview()
    {
        if (!Deployment.Current.IsSecondStoreBuild)
            Run(Review());
    }

    private IEnumerator<Wait> Review()
    {
        var review = OutsideServices.Current.Review.Request();
        yield return Wait.For(review);
        if (review.Exception?.InnerException is { } error)
            Host.Log.Warning($"Review Flow Error: {error.Message}");
    }
}
