namespace Kestova.App;

/// <summary>The film that greets a family on its first start.</summary>
public sealed class SplashVideoScreen : IScreen
{
}
