namespace Kestova.Camps;

/// <summary>What pictures seen from close by are made of.</summary>
static class CloseUps
{
    /// <summary>Honey that runs over an edge, in thick drops.</summary>
    public static Node Honey(float x, float y) =>
        Cut("M -660 60 Q -640 10 -560 24 Q -200 50 200 24 Q 290 20 280 70 Q 270 130 230 120 Q 200 110 200 200 Q 190 260 150 250 Q 110 240 120 160 Q 110 110 40 120 L -240 120 Q -300 120 -300 240 Q -300 330 -350 330 Q -400 330 -390 230 Q -390 120 -470 120 L -600 120 Q -670 120 -660 60 Z", 14, "#F5A623", "#E08E12").At(x, y);

    /// <summary>Among what comes of an answer: whoever stood there isn't there any more.</summary>
    public static Node Gone(Node who) => new() { With = { new Instead { of = who } } };
}
