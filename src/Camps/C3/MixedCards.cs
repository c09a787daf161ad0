namespace Kestova.Camps;

// Card quizzes that ask in any order, each question until it is done.

/// <summary>Two right cards a question. The first question is only shown.</summary>
public class C3_L01_V8 : TwoTapPart
{
    protected override int? FirstDrawn => 1;
}

public class C3_L03_V8 : CardQuizPart
{
    protected override int? FirstDrawn => 0;
}
