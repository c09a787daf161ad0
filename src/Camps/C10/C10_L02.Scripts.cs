namespace Kestova.Camps;

public class C10_L02_V1 : IntroModel;
public class C10_L02_V5 : TalkPart;

/// <summary>What is written on its pictures suits the screen.</summary>
public class C10_L02_V2 : IntroGroup
{
    const float Large = 992;

    protected override void OnStart()
    {
        AdjustAspect();
        var letters = IsTablet ? 36 : World.Screen.Height > Large ? 28 : 22;
        foreach (var text in data.Where(d => d.obj is not null).SelectMany(d => d.obj!.AllBelow<Label>())) text.FontSize = letters;
        base.OnStart();
    }
}
