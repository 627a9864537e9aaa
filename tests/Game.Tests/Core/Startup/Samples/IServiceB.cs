namespace Brakkel.Tests;

interface IServiceB
{
    void Test();
}
